using System.Xml.Linq;

namespace Lumo.Metas;

public sealed partial class StageMeta
{
    private const int DEFAULT_FIRST_WAVE_TICKS = 540;

    private static readonly Dictionary<string, LevelCameraPosition> cameraPositions = new()
    {
        ["house"] = LevelCameraPosition.House,
        ["lawn"] = LevelCameraPosition.Lawn,
        ["choose"] = LevelCameraPosition.Choose,
    };

    public static StageMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of a StageMeta is invalid.", out var id))
            return null;
        var stage = new StageMeta
        {
            ID = id,
            Name = node.GetAttribute("name") ?? string.Empty,
            Type = node.GetAttribute("type") ?? StageTypes.TYPE_NORMAL,
            DayNumber = node.GetAttributeInt("dayNumber") ?? 0,
            StartEnergy = node.GetAttributeFloat("startEnergy") ?? 50,
            MusicID = node.GetAttributeNamespaceID("music", defaultNsp),
            NeedBlueprints = node.GetAttributeBool("needBlueprints") ?? true,
            UnlockConditions = XMLHelper.GetUnlockConditionsOrObsoleteArray(node, "unlock", "unlock", defaultNsp),
            ConveyorPool = node.GetChild("conveyor")?.GetChildren().ReadEach(n => ConveyorPoolEntry.FromXmlNode(n, defaultNsp)),
            Properties = XMLHelper.ToFullPropertyDictionary(node.GetChild("properties"), defaultNsp, "level"),
        };
        stage.ReadScene(node);
        stage.ReadTalks(node.GetChild("talks"), defaultNsp);
        stage.ReadClear(node.GetChild("clear"), defaultNsp);
        stage.ReadWaves(node.GetChild("spawns"), node.GetChild("time"), defaultNsp);
        return stage;
    }

    private void ReadScene(XElement node)
    {
        if (node.GetChild("model") is { } model)
            ModelPreset = model.GetAttribute("preset") ?? string.Empty;
        if (node.GetChild("camera") is not { } camera)
            return;
        StartTransition = camera.GetAttribute("transition") ?? string.Empty;
        if (camera.GetAttribute("position") is not { } position)
            return;
        if (!cameraPositions.TryGetValue(position, out var found))
            camera.ReportMistake($"there is no camera position {position}");
        StartCameraPosition = found;
    }

    private void ReadTalks(XElement? node, string defaultNsp)
    {
        if (node is null)
            return;
        NoStartTalkMusic = node.GetAttributeBool("noStartMusic") ?? false;
        Talks = node.GetChildren("talk").ReadEach(n => StageMetaTalk.FromXmlNode(n, defaultNsp));
    }

    private void ReadClear(XElement? node, string defaultNsp)
    {
        if (node is null)
            return;
        ClearPickupModel = node.GetAttributeNamespaceID("pickupModel", defaultNsp);
        ClearPickupContentID = node.GetAttributeNamespaceID("pickupContentID", defaultNsp) ?? node.GetAttributeNamespaceID("blueprint", defaultNsp);
        DropsTrophy = node.GetAttributeBool("trophy") ?? false;
        EndNote = node.GetAttributeNamespaceID("note", defaultNsp);
    }

    private void ReadWaves(XElement? spawns, XElement? time, string defaultNsp)
    {
        TotalFlags = spawns?.GetAttributeInt("flags") ?? 1;
        SpawnPointsPower = spawns?.GetAttributeFloat("pointsPower") ?? 1;
        SpawnPointsMultiplier = spawns?.GetAttributeFloat("pointsMultiplier") ?? 1;
        SpawnPointsAddition = spawns?.GetAttributeFloat("pointsAddition") ?? 0;
        Spawns = spawns?.GetChildren().Select(n => n.GetAttributeNamespaceID("id", defaultNsp)!).ToArray();

        var firstWaveTicks = spawns?.GetAttributeInt("firstWaveTime") ?? DEFAULT_FIRST_WAVE_TICKS;
        FirstWaveTime = time?.GetAttributeFloat("firstWave") ?? Ticks.ToSeconds(firstWaveTicks);
        EndlessFirstWaveTime = time?.GetAttributeFloat("endlessFirstWave") ?? 6;
        MaxWaveTime = time?.GetAttributeFloat("waveMax") ?? 30;
        AdvanceWaveTime = time?.GetAttributeFloat("waveAdvance") ?? 10;
        AdvanceHealthPercent = time?.GetAttributeFloat("waveAdvanceHealthPercent") ?? 0.6f;
    }
}
