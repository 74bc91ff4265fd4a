using System.Globalization;

namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>Tags the entries of the almanac with what their entities really are.</summary>
[ModGlobalCallbacks]
public class AlmanacGlobalCallbacks : VanillaGlobalCallbacks
{
    private const string CATEGORY_CONTRAPTIONS = "contraptions";
    private const string CATEGORY_ENEMIES = "enemies";
    private const string CATEGORY_MISC = "misc";

    public override void Apply(Mod mod) => mod.AddTrigger(LogicCallbacks.GET_ALMANAC_ENTRY_TAGS, GetAlmanacEntryTagsCallback);

    private void GetAlmanacEntryTagsCallback(LogicCallbacks.GetAlmanacEntryTagsParams param, CallbackResult result)
    {
        var tags = param.tags;
        switch (param.category)
        {
            case CATEGORY_CONTRAPTIONS when Global.Game.GetEntityDefinition(param.entryID) is { } contraption:
                GetContraptionEntryTags(contraption, tags);
                break;
            case CATEGORY_ENEMIES when Global.Game.GetEntityDefinition(param.entryID) is { } enemy:
                GetEnemyEntryTags(enemy, tags);
                break;
            case CATEGORY_MISC:
                GetMiscEntryTags(param.sourceEntityID, tags);
                break;
        }
    }

    private static void GetMiscEntryTags(NamespaceID? sourceEntityID, List<AlmanacEntryTagInfo> tags)
    {
        if (!NamespaceID.IsValid(sourceEntityID) || Global.Game.GetEntityDefinition(sourceEntityID) is not { } entity)
            return;
        switch (entity.Type)
        {
            case EntityTypes.PLANT: GetContraptionEntryTags(entity, tags); break;
            case EntityTypes.ENEMY: GetEnemyEntryTags(entity, tags); break;
            case EntityTypes.OBSTACLE: GetObstacleEntryTags(entity, tags); break;
            case EntityTypes.BOSS: GetBossEntryTags(entity, tags); break;
            default:
                GetEntityAttributeTags(entity, tags);
                GetShellAttributeTags(entity, tags);
                break;
        }
    }

    private static void GetContraptionEntryTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        AddIfValid(tags, Global.Game.GetPlacementDefinition(entity.GetPlacementID())?.GetAlmanacTag());
        foreach (var layer in entity.GetGridLayersToTake() ?? [])
            AddIfValid(tags, Global.Game.GetGridLayerDefinition(layer)?.AlmanacTag);
        GetEntityAttributeTags(entity, tags);
        GetContraptionAttributeTags(entity, tags);
        GetShellAttributeTags(entity, tags);
    }

    private static void GetEnemyEntryTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        GetEntityAttributeTags(entity, tags);
        GetEnemyAttributeTags(entity, tags);
        GetShellAttributeTags(entity, tags);
        GetEnemyShellAttributeTags(entity, tags);
        GetMassAttributeTags(entity, tags);
    }

    private static void GetObstacleEntryTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        GetEntityAttributeTags(entity, tags);
        GetVulnerableAttributeTags(entity, tags);
        GetShellAttributeTags(entity, tags);
    }

    private static void GetBossEntryTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags) => GetObstacleEntryTags(entity, tags);

    private static void GetEntityAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        AddIf(tags, entity.IsLightSource(), VanillaAlmanacTagID.lightSource);
        AddIf(tags, entity.IsFire(), VanillaAlmanacTagID.fire);
        // Nobody can change sides before that.
        AddIf(tags, entity.IsLoyal() && Global.Saves.IsUnlocked(VanillaUnlockID.castle1), VanillaAlmanacTagID.loyal);
    }

    private static void GetVulnerableAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags) =>
        AddIf(tags, !entity.CanDeactive(), VanillaAlmanacTagID.controlImmunity);

    private static void GetContraptionAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        GetVulnerableAttributeTags(entity, tags);
        AddIf(tags, entity.IsNocturnal(), VanillaAlmanacTagID.nocturnal);
        AddIf(tags, entity.IsDefensive(), VanillaAlmanacTagID.defensive);
        AddIf(tags, entity.IsFloor(), VanillaAlmanacTagID.floorContraption);
        AddIf(tags, entity.BlocksJump(), VanillaAlmanacTagID.tall);
        AddIf(tags, entity.IsTriggerActive(), VanillaAlmanacTagID.canTrigger);
    }

    private static void GetEnemyAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        GetVulnerableAttributeTags(entity, tags);
        AddIf(tags, entity.IsLowEnemy(), VanillaAlmanacTagID.shortEnemy);
        AddIf(tags, entity.IsFlyingEnemy(), VanillaAlmanacTagID.flying);
        AddIf(tags, !entity.IsUndead(), VanillaAlmanacTagID.notUndead);
        AddIf(tags, entity.GetWaterInteraction() is WaterInteraction.NONE or WaterInteraction.FLOAT, VanillaAlmanacTagID.drownproof);
    }

    private static void GetShellAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags) =>
        AddShell(tags, VanillaAlmanacTagID.shell, entity.GetShellID());

    private static void GetEnemyShellAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags)
    {
        AddShell(tags, VanillaAlmanacTagID.shellArmor, Global.Game.GetArmorDefinition(entity.GetStartingArmor())?.GetShellID());
        AddShell(tags, VanillaAlmanacTagID.shellShield, Global.Game.GetArmorDefinition(entity.GetStartingShield())?.GetShellID());
    }

    private static void GetMassAttributeTags(EntityDefinition entity, List<AlmanacEntryTagInfo> tags) =>
        tags.Add(new AlmanacEntryTagInfo(VanillaAlmanacTagID.mass, entity.GetMass().ToString(CultureInfo.InvariantCulture)));

    private static void AddShell(List<AlmanacEntryTagInfo> tags, NamespaceID tagID, NamespaceID? shellID)
    {
        if (shellID is not null && NamespaceID.IsValid(shellID))
            tags.Add(new AlmanacEntryTagInfo(tagID, shellID.ToString()));
    }

    private static void AddIf(List<AlmanacEntryTagInfo> tags, bool condition, NamespaceID tagID)
    {
        if (condition)
            tags.Add(new AlmanacEntryTagInfo(tagID));
    }

    private static void AddIfValid(List<AlmanacEntryTagInfo> tags, NamespaceID? tagID)
    {
        if (tagID is not null && NamespaceID.IsValid(tagID))
            tags.Add(new AlmanacEntryTagInfo(tagID));
    }
}
