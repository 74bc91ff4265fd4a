/*
 * Passes the state of tools, energy, money, starshards and artifacts on to their widgets. The
 * trigger can have two slots, one of them for the conveyor, which are kept alike while
 * GetCurrentTriggerUI picks the one in use. Artifacts live in a list that SetArtifactCount must
 * size first, as the other artifact methods reach an item by its index.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

// The tools, the energy, the money, the starshards and the artifacts.
public sealed partial class LevelUIPreset
{
    public void SetEnergyActive(bool active) => energyPanel!.SetActive(active);
    public void SetEnergy(string energy) => energyPanel!.SetEnergy(energy);
    public void FlickerEnergy() => energyPanel!.FlickerEnergy();

    public void SetPickaxeActive(bool active) => pickaxeSlotObj!.Active = active;
    public void SetPickaxeSelected(bool selected) => pickaxeSlot!.SetSelected(selected);
    public void SetPickaxeDisabled(bool disabled) => pickaxeSlot!.SetDisabled(disabled);
    public void SetPickaxeHotkeyText(string hotkey) => pickaxeSlot!.SetHotkeyText(hotkey);
    public void SetPickaxeNumberText(PickaxeNumberText info) => pickaxeSlot!.SetNumberText(info);
    public PickaxeSlot GetPickaxeSlot() => pickaxeSlot!;

    public void SetTriggerActive(bool active)
    {
        triggerSlotObj!.Active = active;
        // A layout may lack the conveyor's slot, so each call for it is conditional, while the
        // normal slot is required.
        triggerSlotConveyorObj?.Active = active;
    }

    public void SetTriggerSelected(bool selected)
    {
        // Both slots get the state, so the right one is already up to date when the conveyor mode
        // changes.
        triggerSlot!.SetSelected(selected);
        triggerSlotConveyor?.SetSelected(selected);
    }

    public void SetTriggerHotkeyText(string hotkey)
    {
        triggerSlot!.SetHotkeyText(hotkey);
        triggerSlotConveyor?.SetHotkeyText(hotkey);
    }

    /// <summary>
    /// Falls back to the normal slot in conveyor mode when the layout has no slot of its own for
    /// it.
    /// </summary>
    public TriggerSlot GetCurrentTriggerUI() => Blueprints.IsConveyorMode() && triggerSlotConveyor is not null ? triggerSlotConveyor : triggerSlot!;

    public void SetMoney(string money) => moneyPanel!.SetMoney(money);
    public void HideMoney() => moneyPanel!.Hide();
    public void SetMoneyFade(bool fade) => moneyPanel!.SetFade(fade);
    public void ResetMoneyFadeTime() => moneyPanel!.ResetTimeout();

    public void SetStarshardActive(bool active) => starshardPanelObj!.Active = active;
    public void SetStarshardIcon(Sprite? icon) => starshardPanel!.SetIconSprite(icon);
    public void SetStarshardCount(int count, int maxCount) => starshardPanel!.SetPoints(count, maxCount);
    public void SetStarshardSelected(bool selected) => starshardPanel!.SetSelected(selected);
    public void SetStarshardDisabled(bool disabled) => starshardPanel!.SetDisabled(disabled);
    public void SetStarshardHotkeyText(string hotkey) => starshardPanel!.SetHotkeyText(hotkey);

    public void SetArtifactCount(int count)
    {
        // An unchanged count leaves the list alone. No filler is passed, so icons and numbers have
        // to be set afterwards through the methods below.
        if (count != artifactList!.Count)
            artifactList.updateList(count, null, ListenToArtifact, IgnoreArtifact);
    }

    /// <summary>
    /// The setters below skip an index for which this gives null, so a call for a missing artifact
    /// is lost without an error.
    /// </summary>
    public ArtifactItemUI? GetArtifactAt(int index) => artifactList!.getElement<ArtifactItemUI>(index);
    public void SetArtifactIcon(int index, Sprite? icon) => GetArtifactAt(index)?.SetIcon(icon);
    public void SetArtifactNumber(int index, string number) => GetArtifactAt(index)?.SetNumber(number);
    public void HighlightArtifact(int index) => GetArtifactAt(index)?.Shine();
    public void SetArtifactGrayscale(int index, bool grayscale) => GetArtifactAt(index)?.SetGrayscale(grayscale);
    public void SetArtifactGlowing(int index, bool glowing) => GetArtifactAt(index)?.SetGlowing(glowing);

    private void ListenToArtifact(SceneObject item)
    {
        var artifact = item.Get<ArtifactItemUI>()!;
        // Named methods let IgnoreArtifact take off exactly these hooks; an item hooked twice
        // would report each pointer twice.
        artifact.OnPointerEnter += EnterArtifact;
        artifact.OnPointerExit += ExitArtifact;
    }

    private void IgnoreArtifact(SceneObject item)
    {
        var artifact = item.Get<ArtifactItemUI>()!;
        artifact.OnPointerEnter -= EnterArtifact;
        artifact.OnPointerExit -= ExitArtifact;
    }

    /// <summary>
    /// The index is looked up when the pointer comes and not stored with the hook, so it fits the
    /// list as it then is.
    /// </summary>
    private void EnterArtifact(ArtifactItemUI artifact) => OnArtifactPointerEnter?.Invoke(artifactList!.indexOf(artifact));
    private void ExitArtifact(ArtifactItemUI artifact) => OnArtifactPointerExit?.Invoke(artifactList!.indexOf(artifact));
}
