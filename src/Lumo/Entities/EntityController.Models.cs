using Lumo.Platform.Pointers;
using Lumo.Vanilla.GameContent.Buffs.Armors;

namespace Lumo.Entities;

// The entity's model and the armor on it.
public sealed partial class EntityController
{
    /// <summary>Shows another model; none where it cannot be made.</summary>
    public void SetModel(NamespaceID? modelID)
    {
        if (Model is not null)
        {
            Model.OnUpdateFrame -= OnModelUpdateFrame;
            Model.Object.DestroyNow();
        }
        lamp?.SetLightVisible(false);
        Model = CreateModel(modelID);
        if (Model is null)
            return;
        Model.bone ??= lamp;
        Model.modelCollider ??= CreateCollider(Model);
        Model.OnUpdateFrame += OnModelUpdateFrame;
        modelPropertyCache.UpdateAll(this);
        Model.UpdateFrame(0);
        Model.UpdateAnimators(0);
        Model.UpdateModelInsertions(Entity.GetModelInsertions());
        foreach (var slot in Entity.GetActiveArmorSlots())
        {
            if (Entity.GetArmorAtSlot(slot) is { } armor)
                CreateArmorModel(slot, armor);
        }
    }

    private EntityModel? CreateModel(NamespaceID? modelID)
    {
        var built = new ModelBuilder(Main.ResourceManager, modelID, Level.GetCamera(), Entity.InitSeed).Build(Object);
        if (built is null)
            return StandInModel.Create(Main.ResourceManager, modelID, Level.GetCamera(), Object, Entity.InitSeed);
        if (built is EntityModel model)
            return model;
        built.Object.DestroyNow();
        return null;
    }

    /// <summary>Pointers touch the body that the rules know, unless the model has a shape of its own.</summary>
    private BoxCollider CreateCollider(EntityModel model)
    {
        var size = Entity.GetSize().XY * Level.LawnToTransScale;
        return model.Object.Add(new BoxCollider
        {
            Size = size, Offset = new(0, size.Y / 2), Layer = Entity.Type == EntityTypes.PICKUP ? Layers.PICKUP : Layers.DEFAULT,
        });
    }

    private void CreateArmorModel(NamespaceID slot, Armor armor)
    {
        var modelID = armor.Definition.GetModelID();
        if (Model is null || !NamespaceID.IsValid(modelID))
            return;
        var anchor = GetArmorModelAnchor(slot, armor.Definition.GetID());
        if (!string.IsNullOrEmpty(anchor) && Model.CreateArmor(anchor, slot, modelID) is { } armorModel)
            armorModel.Object.LocalPosition = GetArmorModelOffset(slot, armor.Definition.GetID());
    }

    private string? GetArmorModelAnchor(NamespaceID slot, NamespaceID armorID) =>
        GetArmorConfig() is { } config ? config.GetArmorAnchor(slot, armorID) : Entity.Level.Content.GetArmorSlotDefinition(slot)?.Anchor;

    private Vector3 GetArmorModelOffset(NamespaceID slot, NamespaceID armorID) =>
        (GetArmorConfig()?.GetArmorOffset(slot, armorID) ?? Vector3.Zero) * Level.LawnToTransScale;

    /// <summary>Where models of this build wear armor.</summary>
    private ModelArmorConfigMeta? GetArmorConfig()
    {
        var resources = Main.ResourceManager;
        return Model is not null && resources.GetModelMeta(Model.GetID()) is { } meta
            ? resources.GetModelArmorConfigMeta(meta.ArmorConfigID ?? ModelArmorConfigMeta.DEFAULT_ID)
            : null;
    }

    private void ClearAllArmorModels(EntityModel model)
    {
        foreach (var slot in Entity.Level.Content.GetAllArmorSlotDefinitions())
            model.ClearModelAnchor(slot.Anchor);
        foreach (var anchor in GetArmorConfig()?.GetAllArmorModelAnchors() ?? [])
            model.ClearModelAnchor(anchor);
    }

    private void UpdateArmorModel(EntityModel model, NamespaceID slot)
    {
        if (Entity.GetArmorAtSlot(slot) is not { } armor || model.GetArmorModel(slot) is not { } armorModel)
            return;
        var tint = (IsPale ? armor.GetTint() * paleTint : armor.GetTint()) * presence;
        var offset = armor.HasBuff<ArmorDamageColorBuff>() ? hitTint : armor.GetColorOffset();
        if (slot == LogicArmorSlots.main)
        {
            tint *= Entity.GetHelmetTint();
            offset += Entity.GetHelmetColorOffset();
        }
        armorModel.SetShaderColor(ShaderProperties.TINT, tint);
        armorModel.SetShaderColor(ShaderProperties.COLOR_OFFSET, offset);
        armorModel.ApplyShaderProperties();
    }

    /// <summary>At the end of each of the model's frames.</summary>
    private void OnModelUpdateFrame(float deltaTime)
    {
        if (Model is not { } model)
            return;
        foreach (var slot in Entity.GetActiveArmorSlots())
            UpdateArmorModel(model, slot);
        UpdateEntityModel(model);
    }

    private void UpdateEntityModel(EntityModel model)
    {
        // Who won goes on walking while everything else stands still.
        if (Entity.Level.KillerEnemy == Entity)
            Entity.UpdateAnimationParameters(1);
        var ground = GetGroundPosition().Y;
        model.SetGroundY(ground);
        // What goes with somebody, such as the stars round a stunned head, goes down with him.
        var isSinking = IsSinking(Entity) || (Entity.Parent is { } bearer && IsSinking(bearer));
        if (isSinking || isSunk)
            model.SetFloor(isSinking ? ground : null);
        isSunk = isSinking;
        model.Object.LocalPosition = Entity.GetModelPositionOffset() * Level.LawnToTransScale;
        model.GetCenterPlacement()?.LocalAngles = Entity.RenderRotation;
        if (modelPropertyCache.IsDirty)
            modelPropertyCache.Update(this);
    }

    // Water closes over whoever sinks, and clouds over whoever falls through a hole.
    private static bool IsSinking(Entity entity) => entity.GetRelativeY() < 0
        && ((entity.IsOnWater() && (entity.IsDead || entity.GetWaterInteraction() == WaterInteraction.DROWN))
            || (entity.IsAboveCloud() && (entity.IsDead || entity.GetAirInteraction() == AirInteraction.FALL_OFF)));
}
