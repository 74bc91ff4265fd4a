/*
 * Offers four buttons that lead to the kinds of entries, and turns their clicks into one event
 * that carries a ButtonType. It opens no page itself; whoever listens to OnButtonClick decides
 * what follows.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>Where the almanac opens.</summary>
public sealed class IndexAlmanacPage : AlmanacPage
{
    public SceneObject artifactRegion = null!;
    public Button viewContraptionButton = null!;
    public Button viewEnemyButton = null!;
    public Button viewArtifactButton = null!;
    public Button viewMiscButton = null!;

    public event Action<ButtonType>? OnButtonClick;

    public enum ButtonType
    {
        ViewContraption = 0,
        ViewEnemy = 1,
        ViewArtifact = 2,
        ViewMisc = 3,
    }

    /// <summary>
    /// Switches the region only: the artifact button keeps its handler, so nothing has to be wired
    /// again when the region returns.
    /// </summary>
    public void SetArtifactVisible(bool visible) => artifactRegion.Active = visible;

    protected override void OnCreate()
    {
        base.OnCreate();
        viewContraptionButton.OnClick += () => OnButtonClick?.Invoke(ButtonType.ViewContraption);
        viewEnemyButton.OnClick += () => OnButtonClick?.Invoke(ButtonType.ViewEnemy);
        viewArtifactButton.OnClick += () => OnButtonClick?.Invoke(ButtonType.ViewArtifact);
        viewMiscButton.OnClick += () => OnButtonClick?.Invoke(ButtonType.ViewMisc);
    }
}
