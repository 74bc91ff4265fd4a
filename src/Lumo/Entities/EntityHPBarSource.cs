namespace Lumo.Entities;

/// <summary>The health bars over an entity: its own, and one for each armor.</summary>
public sealed class EntityHPBarSource(EntityController controller) : IHPBarSource
{
    // Above the feet, in units of the scene.
    private const float HEIGHT = 0.24f;

    private readonly List<HPBarViewData> hpBarBuffer = [];

    public EntityController Controller { get; } = controller;

    public bool IsActive()
    {
        if (!Controller.Exists() || Controller.Entity.IsPreviewEnemy() || Controller.IsFading)
            return false;
        var visibility = Controller.Entity.GetHPBarVisibility();
        return (visibility == HPBarVisibility.FORCE || (visibility != HPBarVisibility.HIDDEN && Controller.Level.ShouldShowHPBars()))
            && Controller.ShouldShowHPBarOnEntity();
    }

    public Vector3 GetPosition()
    {
        var entity = Controller.Entity;
        var place = entity.Position with { Y = MathF.Max(entity.Position.Y, entity.GetGroundY()) };
        return Controller.Level.LawnToTrans(place) + Controller.GetInterpolatedTransformPositionOffset() + Vector3.Up * HEIGHT;
    }

    public void UpdateHPBarList(HPBarList list)
    {
        list.Object.Name = Controller.Object.Name;
        hpBarBuffer.Clear();
        var mode = Controller.Level.Options.GetHPBarAmountMode();
        if (Controller.ShouldShowMainHPBar())
            hpBarBuffer.Add(new HPBarViewData(Color.Red, Controller.GetMainHPBarAmount(), Controller.GetMainHPBarText(mode), null));
        foreach (var slot in Controller.Entity.GetActiveArmorSlots())
            AddArmor(slot, mode);
        list.SetBars(hpBarBuffer);
    }

    private void AddArmor(NamespaceID slot, int mode)
    {
        var entity = Controller.Entity;
        if (entity.GetArmorAtSlot(slot) is not { } armor || !Armor.Exists(armor) || !Controller.ShouldShowArmorHPBar(armor)
            || entity.Level.Content.GetArmorSlotDefinition(slot) is not { } definition)
            return;
        hpBarBuffer.Add(new HPBarViewData(definition.HPBarColor, EntityController.GetArmorHPBarAmount(armor),
            EntityController.GetArmorHPBarText(armor, mode), Controller.GetHPBarIcon(definition.HPBarIcon)));
    }
}
