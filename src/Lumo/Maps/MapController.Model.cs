using System.Globalization;
using Lumo.Platform.Widgets;

namespace Lumo.Maps;

// What stands on the map, and how far the player has come there.
public sealed partial class MapController
{
    private const string ENDLESS_FLAGS_TEMPLATE = "轮数\n{0}/{1}";
    private const string ENDLESS = "∞";

    public Color buttonColorLocked = new(0.5f, 0.5f, 0.5f, 1);
    public Color buttonColorUncleared = new(0, 1, 0, 1);
    public Color buttonColorCleared = new(0, 0.5f, 1, 1);
    public Color buttonColorMinigame = new(1, 0.92156863f, 0.015686275f, 1);
    public Color buttonColorBoss = new(1, 0, 0, 1);
    public Color buttonColorEndless = new(1, 0, 1, 1);

    public NamespaceID? GetStageID(int index) => GetStage(index)?.stage;
    public NamespaceID? GetStageArea(int index) => GetStage(index)?.area;
    public StageDefinition? GetStageDefinition(int index) => GetStageDefinition(GetStageID(index));
    public static StageDefinition? GetStageDefinition(NamespaceID? id) => NamespaceID.IsValid(id) ? Main.Game.GetStageDefinition(id) : null;
    public string GetStageType(int index) => GetStageDefinition(index)?.GetStageType() ?? string.Empty;
    public bool IsLevelUnlocked(int index) => IsLevelUnlocked(GetStageID(index));
    public static bool IsLevelUnlocked(NamespaceID? id) =>
        GetStageDefinition(id) is { } stage && stage.GetUnlockConditions().IsNullOrMeetsConditions(Main.SaveManager);
    public bool IsLevelCleared(int index) => GetStageID(index) is { } stage && Main.SaveManager.IsLevelCleared(stage);
    public bool IsEndlessUnlocked() => IsLevelUnlocked(mapMeta?.endlessStage);
    public int GetEndlessFlags() => mapMeta?.endlessStage is { } stage ? Main.SaveManager.GetCurrentEndlessFlag(stage) : 0;
    public long GetMaxEndlessFlags() => mapMeta?.endlessStage is { } stage ? Main.SaveManager.GetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, stage) : 0;

    private MapStageMeta? GetStage(int index) => index >= 0 && index < mapMeta?.stages.Length ? mapMeta.stages[index] : null;

    private void SetMapPreset(MapPreset preset)
    {
        var template = Main.ResourceManager.GetMapModel(preset.model);
        RemoveModel();
        if (template is null)
            return;
        var thing = template.Object.Copy(modelRoot);
        foreach (var canvas in thing.GetAllInChildren<Canvas>(true))
            canvas.Camera = mapCamera;
        thing.Active = true;
        model = thing.Get<MapModel>()!;
        model.OnMapButtonClick += OnMapButtonClick;
        model.OnEndlessButtonClick += OnEndlessButtonClick;
        UpdateMapButtons(model);
        UpdateMapElements(model);
        model.SetEndlessFlagsText(Translate(ENDLESS_FLAGS_TEMPLATE, GetEndlessFlags(), GetMaxEndlessFlags()));
        model.SetEndlessFlagsTextActive(IsEndlessUnlocked());
        SetCameraBackgroundColor(preset.backgroundColor);
    }

    private void RemoveModel()
    {
        if (model is null)
            return;
        model.OnMapButtonClick -= OnMapButtonClick;
        model.OnEndlessButtonClick -= OnEndlessButtonClick;
        model.Object.Destroy();
        model = null;
    }

    private void UpdateMapButtons(MapModel map)
    {
        var next = map.GetEndlessMapButton();
        for (var i = 0; i < map.GetMapButtonCount(); i++)
        {
            var (unlocked, cleared) = (IsLevelUnlocked(i), IsLevelCleared(i));
            map.SetMapButtonInteractable(i, unlocked);
            map.SetMapButtonColor(i, GetButtonColor(GetStageType(i), unlocked, cleared));
            map.SetMapButtonText(i, (i + 1).ToString(CultureInfo.InvariantCulture));
            UpdateBorder(map, i);
            if (unlocked && !cleared)
                next = map.GetMapButton(i);
        }

        var endless = IsEndlessUnlocked();
        map.SetEndlessButtonInteractable(endless);
        map.SetEndlessButtonColor(endless ? buttonColorEndless : buttonColorLocked);
        map.SetEndlessButtonText(ENDLESS);
        if (next is not null)
            mapCamera.Object.Position = next.Object.Position with { Z = mapCamera.Object.Position.Z };
    }

    private Color GetButtonColor(string type, bool unlocked, bool cleared) => type switch
    {
        _ when !unlocked => buttonColorLocked,
        StageTypes.TYPE_MINIGAME or StageTypes.TYPE_PUZZLE => buttonColorMinigame,
        StageTypes.TYPE_BOSS => buttonColorBoss,
        _ => cleared ? buttonColorCleared : buttonColorUncleared,
    };

    private void UpdateBorder(MapModel map, int index)
    {
        if (GetStageID(index) is not { } stage || !NamespaceID.IsValid(stage))
            return;
        if (Main.Game.GetDifficultyDefinition(Main.SaveManager.GetLevelDifficulty(stage)) is { } difficulty)
        {
            map.SetMapButtonBorder(index, Main.GetFinalSprite(difficulty.GetMapButtonBorderBack()),
                Main.GetFinalSprite(difficulty.GetMapButtonBorderBottom()), Main.GetFinalSprite(difficulty.GetMapButtonBorderOverlay()));
        }
        else
            map.SetMapButtonBorderToDefault(index);
    }

    private void UpdateMapElements(MapModel map)
    {
        foreach (var element in map.GetMapElements())
        {
            var id = element.definitionID?.Get();
            if (Main.Game.GetMapElementDefinition(id) is { } definition)
            {
                element.Init(this, definition);
                element.SetActive(definition.GetUnlockConditions().IsNullOrMeetsConditions(Main.SaveManager));
            }
            else
            {
                element.SetActive(false);
                Log.LogWarning($"Cannot find the MapElementDefinition of id {id}.");
            }
        }
    }
}
