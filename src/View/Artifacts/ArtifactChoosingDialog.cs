/*
 * Lists artifacts to choose from and reports clicks and pointer moves by index, along with the
 * back button. UpdateArtifacts fills the list, and the index in each event is a place in the array
 * it was last given. The dialog does not close itself.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Artifacts;

/// <summary>All artifacts that the player has, to choose one from.</summary>
public sealed class ArtifactChoosingDialog : Component
{
    /// <summary>
    /// Needed by the time UpdateArtifacts is called, while backButton must be there as early as
    /// OnCreate.
    /// </summary>
    public ElementList? artifactList;
    public Button? backButton;

    public event Action<int>? OnItemClicked;
    public event Action<int>? OnItemPointerEnter;
    public event Action<int>? OnItemPointerExit;
    public event Action? OnBackButtonClicked;

    /// <summary>
    /// Each handler attached in the first block is detached in the second, so an item does not
    /// report twice if it is used again.
    /// </summary>
    public void UpdateArtifacts(ArtifactSelectItemViewData[] items) => artifactList!.updateList(
        items.Length,
        (i, item) => item.Get<ArtifactSelectItem>()!.UpdateItem(items[i]),
        item =>
        {
            var artifact = item.Get<ArtifactSelectItem>()!;
            artifact.OnClick += Click;
            artifact.OnPointerEnter += Enter;
            artifact.OnPointerExit += Exit;
        },
        item =>
        {
            var artifact = item.Get<ArtifactSelectItem>()!;
            artifact.OnClick -= Click;
            artifact.OnPointerEnter -= Enter;
            artifact.OnPointerExit -= Exit;
        });

    /// <summary>
    /// May be null, so check it before use.
    /// </summary>
    public ArtifactSelectItem? GetArtifactSelectItem(int index) => artifactList!.getElement<ArtifactSelectItem>(index);

    protected override void OnCreate() => backButton!.OnClick += () => OnBackButtonClicked?.Invoke();

    /// <summary>
    /// The place is looked up at the time of the click, so it follows the list as it stands then.
    /// </summary>
    private void Click(ArtifactSelectItem item) => OnItemClicked?.Invoke(artifactList!.indexOf(item));
    private void Enter(ArtifactSelectItem item) => OnItemPointerEnter?.Invoke(artifactList!.indexOf(item));
    private void Exit(ArtifactSelectItem item) => OnItemPointerExit?.Invoke(artifactList!.indexOf(item));
}
