namespace Lumo.Entities;

// What its health bars say, and when there are any.
public sealed partial class EntityController
{
    public const string HP_BAR_TEXT_DEATH = "死亡";
    public const string HP_BAR_TEXT_DESTROYED = "摧毁";
    public const string HP_BAR_TEXT_TEMPLATE = "{0}";
    public const string HP_BAR_TEXT_TEMPLATE_WITH_MAX = "{0}/{1}";

    private const float FULL = 0.01f;

    public bool IsHPBarHovered()
    {
        var range = Level.Options.GetHPBarHoverDisplayRange();
        if (range <= 0)
            return false;
        var pointed = Level.ScreenToLawnPositionByY(Main.InputManager.GetPointerScreenPosition(), Entity.Position.Y);
        return Vector3.Distance(pointed, Entity.Position) <= range;
    }

    public bool ShouldShowMainHPBar() => ShouldShowHPBar(Entity.Health, Entity.GetMaxHealth());
    public bool ShouldShowArmorHPBar(Armor armor) => ShouldShowHPBar(armor.Health, armor.GetMaxHealth());

    /// <summary>Whoever stands in a cell is shown with the cell.</summary>
    public bool ShouldShowHPBarOnEntity() => Entity.Type switch
    {
        EntityTypes.ENEMY => true,
        EntityTypes.PLANT or EntityTypes.OBSTACLE => !Entity.HasTakenGrid(),
        _ => false,
    };

    public float GetMainHPBarAmount() => Entity.Health / Entity.GetMaxHealth();
    public static float GetArmorHPBarAmount(Armor armor) => armor.Health / armor.GetMaxHealth();

    public Sprite? GetHPBarIcon(SpriteReference? icon) => Main.GetFinalSprite(icon);

    public string GetMainHPBarText(int amountMode) =>
        Entity.IsDead ? Main.LanguageManager.GetText(HP_BAR_TEXT_DEATH) : GetHPBarText(Entity.Health, Entity.GetMaxHealth(), amountMode);

    public static string GetArmorHPBarText(Armor armor, int amountMode) =>
        Armor.Exists(armor) ? GetHPBarText(armor.Health, armor.GetMaxHealth(), amountMode) : Main.LanguageManager.GetText(HP_BAR_TEXT_DESTROYED);

    public static string GetHPBarText(float health, float maxHealth, int amountMode)
    {
        var shown = (int)MathF.Ceiling(MathF.Max(0, health));
        return amountMode switch
        {
            HPBarAmountMode.CURRENT_ONLY => Main.LanguageManager.GetText(HP_BAR_TEXT_TEMPLATE, shown),
            HPBarAmountMode.CURRENT_AND_MAX => Main.LanguageManager.GetText(HP_BAR_TEXT_TEMPLATE_WITH_MAX, shown, (int)MathF.Ceiling(maxHealth)),
            _ => string.Empty,
        };
    }

    private bool ShouldShowHPBar(float health, float maxHealth) =>
        MathF.Abs(health - maxHealth) > FULL || !Level.Options.IsHPBarAutoHide() || IsHPBarHovered();
}
