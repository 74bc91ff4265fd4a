using Lumo.Platform.Rendering;

namespace Lumo.Levels;

public sealed partial class LevelController
{
    public const string VIEW_IN_ALMANAC = "在图鉴中查看";
    public const string DIG_CONTRAPTION = "挖掉器械";
    public const string TRIGGER_CONTRAPTION = "触发器械";

    private ITooltipSource? pickaxeTooltipSource;
    private ITooltipSource? triggerTooltipSource;

    public void ShowTooltip(ITooltipSource source) => Scene.ShowTooltip(source);
    public void HideTooltip() => Scene.HideTooltip();

    private void SetUpTooltips()
    {
        pickaxeTooltipSource = new PickaxeTooltipSource(this);
        triggerTooltipSource = new TriggerTooltipSource(this);
        HideTooltip();
    }

    private void UI_OnArtifactPointerEnterCallback(int index)
    {
        if (level?.GetArtifactAt(index) is { } artifact && GetUIPreset().GetArtifactAt(index) is { } item)
            ShowTooltip(new ArtifactTooltipSource(this, artifact.Definition.GetID(), item));
    }

    private void UI_OnArtifactPointerExitCallback(int index) => HideTooltip();

    // Why a tool cannot be used, if there is anything to say.
    private string? GetToolError(bool canUse, NamespaceID? disableID) =>
        !canUse && Game.GetBlueprintErrorMessage(disableID) is { Length: > 0 } message
            ? Localization._p(LogicStrings.CONTEXT_BLUEPRINT_ERROR, message)
            : null;

    private abstract class TooltipSource(LevelController controller) : ITooltipSource
    {
        protected LevelController Controller { get; } = controller;
        public Camera? GetCamera() => Controller.GetCamera();
        public abstract ITooltipTarget GetTarget();
        public abstract TooltipContent GetContent();
    }

    /// <summary>An enemy that shows itself before the battle.</summary>
    private sealed class EntityTooltipSource(LevelController controller, EntityController view) : TooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => view;

        public override TooltipContent GetContent()
        {
            var id = view.Entity.Definition.GetID();
            return new(Controller.Resources.GetEntityName(id), null,
                Controller.IsInAlmanac(id) ? Controller.Localization._p("entity.tooltip", VIEW_IN_ALMANAC) : string.Empty);
        }
    }

    private sealed class PickaxeTooltipSource(LevelController controller) : TooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => Controller.GetUIPreset().GetPickaxeSlot();
        public override TooltipContent GetContent() => new(
            Controller.Localization._(DIG_CONTRAPTION),
            Controller.GetToolError(Controller.level.CanUsePickaxe(), Controller.level.GetPickaxeDisableID()), null);
    }

    private sealed class TriggerTooltipSource(LevelController controller) : TooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => Controller.GetUIPreset().GetCurrentTriggerUI();
        public override TooltipContent GetContent() => new(
            Controller.Localization._(TRIGGER_CONTRAPTION),
            Controller.GetToolError(Controller.level.CanUseTrigger(), Controller.level.GetTriggerDisableID()), null);
    }

    private sealed class ArtifactTooltipSource(LevelController controller, NamespaceID id, ITooltipTarget target) : TooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => target;
        public override TooltipContent GetContent() =>
            new(Controller.Resources.GetArtifactName(id), string.Empty, Controller.Resources.GetArtifactTooltip(id));
    }
}
