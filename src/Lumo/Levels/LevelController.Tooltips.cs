namespace Lumo.Levels;

public sealed partial class LevelController
{
    public const string VIEW_IN_ALMANAC = "在图鉴中查看";

    public void ShowTooltip(ITooltipSource source) => Scene.ShowTooltip(source);
    public void HideTooltip() => Scene.HideTooltip();

    private void UI_OnArtifactPointerEnterCallback(int index)
    {
        if (level?.GetArtifactAt(index) is { } artifact && GetUIPreset().GetArtifactAt(index) is { } item)
            ShowTooltip(new ArtifactTooltipSource(this, artifact.Definition.GetID(), item));
    }

    private void UI_OnArtifactPointerExitCallback(int index) => HideTooltip();

    /// <summary>An enemy that shows itself before the battle.</summary>
    private sealed class EntityTooltipSource(LevelController controller, EntityController view) : LevelTooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => view;

        public override TooltipContent GetContent()
        {
            var id = view.Entity.Definition.GetID();
            return new(Controller.Resources.GetEntityName(id), null,
                Controller.IsInAlmanac(id) ? Controller.Localization._p("entity.tooltip", VIEW_IN_ALMANAC) : string.Empty);
        }
    }

    private sealed class ArtifactTooltipSource(LevelController controller, NamespaceID id, ITooltipTarget target) : LevelTooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => target;
        public override TooltipContent GetContent() =>
            new(Controller.Resources.GetArtifactName(id), string.Empty, Controller.Resources.GetArtifactTooltip(id));
    }
}
