using Lumo.Platform.Pointers;

namespace Lumo.Levels.Parts;

// Enemies that show themselves before the battle can be looked up.
public sealed partial class LawnPointers
{
    public const string VIEW_IN_ALMANAC = "在图鉴中查看";

    private void OnPreviewPointerInteraction(EntityController view, PointerEvent pointer, PointerInteraction interaction)
    {
        if (interaction == PointerInteraction.Exit)
            Controller.HideTooltip();
        if (Controller.IsGameStarted() || !Controller.ChooseBlueprintsInteractable)
            return;
        if (interaction == PointerInteraction.Enter)
            Controller.ShowTooltip(new EntityTooltipSource(Controller, view));
        else if (interaction == PointerInteraction.Down && !pointer.IsMouseButNotLeft)
            OpenInAlmanac(view.Entity.Definition.GetID());
    }

    private void OpenInAlmanac(NamespaceID enemyID)
    {
        if (!IsInAlmanac(enemyID))
            return;
        Controller.HideTooltip();
        Controller.OpenEnemyAlmanac(enemyID);
        Main.SoundManager.Play2D(LogicSoundID.tap);
    }

    private static bool IsInAlmanac(NamespaceID enemyID) =>
        Main.SaveManager.IsAlmanacUnlocked() && Main.ResourceManager.IsEnemyInAlmanac(enemyID) && Main.SaveManager.IsEnemyUnlocked(enemyID);

    private sealed class EntityTooltipSource(LevelController controller, EntityController view) : LevelTooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => view;

        public override TooltipContent GetContent()
        {
            var id = view.Entity.Definition.GetID();
            return new(Main.ResourceManager.GetEntityName(id), null,
                IsInAlmanac(id) ? Main.LanguageManager._p("entity.tooltip", VIEW_IN_ALMANAC) : string.Empty);
        }
    }
}
