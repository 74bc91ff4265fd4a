using Lumo.Platform.Scenes;
using Lumo.View.Addons;

namespace Lumo.Addons;

/// <summary>Lets the player choose and order languages. What was chosen counts when the page is left.</summary>
public sealed partial class LanguagePacksController : GameComponent
{
    private readonly List<LanguagePackReference> enabledReferences = [];
    private readonly List<LanguagePackReference> references = [];
    private LanguagePackReference? selectedLanguagePack;
    private float refreshInterval;
    private bool overridedFile;

    public AddonsController addons = null!;
    public LanguagePacksUI ui = null!;
    public float maxRefreshInterval = 1;

    private IEnumerable<LanguagePackReference> DisabledReferences => references.Except(enabledReferences);

    public async Task Display()
    {
        await RefreshLanguagePacks();
        Fill(references, Main.LanguageManager.GetAllLanguagePackReferences());
        Fill(enabledReferences, Main.LanguageManager.GetEnabledLanguagePackList());
        Object.Active = true;
        CancelSelection();
        UpdateLanguagePacks();
    }

    public void Hide() => Object.Active = false;

    public bool IsDirty() => overridedFile || !enabledReferences.SequenceEqual(Main.LanguageManager.GetEnabledLanguagePackList());

    public void CancelSelection()
    {
        selectedLanguagePack = null;
        ui.DeselectAll();
        UpdateButtonInteractions();
    }

    public int GetItemUIIndex(bool enabledList, LanguagePackReference reference) =>
        enabledList ? enabledReferences.IndexOf(reference) : DisabledReferences.ToList().IndexOf(reference);

    protected override void OnCreate()
    {
        ui.OnPackItemToggled += OnPackItemToggled;
        ui.OnButtonClick += OnButtonClick;
    }

    protected override void OnFrame(float deltaTime)
    {
        refreshInterval -= deltaTime;
        if (refreshInterval <= 0)
            Unawaited.Do(RefreshLanguagePacks);
    }

    private static void Fill(List<LanguagePackReference> list, LanguagePackReference[] packs)
    {
        list.Clear();
        list.AddRange(packs);
    }

    private void OnPackItemToggled(bool enabledList, int index, bool isOn)
    {
        var reference = (enabledList ? enabledReferences : DisabledReferences).ElementAtOrDefault(index);
        if (isOn)
            selectedLanguagePack = reference;
        else if (selectedLanguagePack is not null && selectedLanguagePack.Equals(reference))
            selectedLanguagePack = null;
        UpdateButtonInteractions();
    }

    private void OnButtonClick(LanguagePacksUI.Buttons button)
    {
        switch (button)
        {
            case LanguagePacksUI.Buttons.Disable when selectedLanguagePack is not null:
                enabledReferences.Remove(selectedLanguagePack);
                ShowChange(false);
                break;
            case LanguagePacksUI.Buttons.Enable when selectedLanguagePack is not null && !enabledReferences.Contains(selectedLanguagePack):
                enabledReferences.Insert(0, selectedLanguagePack);
                ShowChange(true);
                break;
            case LanguagePacksUI.Buttons.MoveUp:
                Move(-1);
                break;
            case LanguagePacksUI.Buttons.MoveDown:
                Move(1);
                break;
            case LanguagePacksUI.Buttons.Import:
                Unawaited.Do(Import);
                break;
            case LanguagePacksUI.Buttons.Export:
                Unawaited.Do(Export);
                break;
            case LanguagePacksUI.Buttons.Delete:
                AskToDelete();
                break;
            case LanguagePacksUI.Buttons.Return:
                Unawaited.Do(Leave);
                break;
        }
    }

    private void Move(int step)
    {
        var index = selectedLanguagePack is null ? -1 : enabledReferences.IndexOf(selectedLanguagePack);
        var other = index + step;
        if (index < 0 || other < 0 || other >= enabledReferences.Count)
            return;
        (enabledReferences[index], enabledReferences[other]) = (enabledReferences[other], enabledReferences[index]);
        ShowChange(true);
    }

    private void ShowChange(bool enabledList)
    {
        var moved = selectedLanguagePack!;
        UpdateLanguagePacks();
        ui.DeselectAll();
        selectedLanguagePack = moved;
        ui.SelectItemUI(enabledList, GetItemUIIndex(enabledList, moved));
        UpdateButtonInteractions();
    }

    private void UpdateLanguagePacks()
    {
        ui.SetDisabledLanguagePacks([.. DisabledReferences.Select(Show)]);
        ui.SetEnabledLanguagePacks([.. enabledReferences.Select(Show)]);

        static LanguagePackViewData Show(LanguagePackReference reference)
        {
            var pack = Main.LanguageManager.GetLanguagePackMetadata(reference);
            return new(GetName(reference), pack?.description ?? string.Empty, pack?.icon);
        }
    }

    // A pack that does not say its name goes by its file's.
    private static string GetName(LanguagePackReference reference) =>
        Main.LanguageManager.GetLanguagePackMetadata(reference)?.name is { Length: > 0 } name ? name : reference.GetFileName();

    private void UpdateButtonInteractions()
    {
        var isSelected = selectedLanguagePack is not null;
        var isFree = selectedLanguagePack is { IsBuiltin: false };
        var index = selectedLanguagePack is null ? -1 : enabledReferences.IndexOf(selectedLanguagePack);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.Delete, isFree);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.Export, isSelected);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.Disable, isFree && index >= 0);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.Enable, isFree && index < 0);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.MoveUp, index > 0);
        ui.SetButtonInteractable(LanguagePacksUI.Buttons.MoveDown, index >= 0 && index < enabledReferences.Count - 1);
    }

    private async Task RefreshLanguagePacks()
    {
        refreshInterval = maxRefreshInterval;
        if (!await Main.LanguageManager.RefreshLanguagePackReferences())
            return;
        Fill(references, Main.LanguageManager.GetAllLanguagePackReferences());
        enabledReferences.RemoveAll(reference => !references.Contains(reference));
        UpdateLanguagePacks();
        CancelSelection();
    }

    private async Task Leave()
    {
        if (IsDirty())
        {
            overridedFile = false;
            addons.SetLoadingVisible(true);
            await Main.LanguageManager.ReloadLanguagePacks([.. enabledReferences]);
            addons.SetLoadingVisible(false);
        }
        Hide();
        addons.DisplayIndex();
    }
}
