/*
 * Draws a blueprint's card from view data and reports what the pointer does to it. The two
 * UpdateView overloads work through small setters, most of which can also be called singly.
 * Pointer events come from holdStreakHandler into Tell, which passes them on with the card itself
 * as the argument. The flash after a recharge is state of its own: RechargeFlash starts it, and it
 * fades only as UpdateAnimation is called.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Entities;
using Lumo.View.Keybindings;

namespace Lumo.View.Blueprints;

/// <summary>The card of a blueprint, wherever one is shown.</summary>
public sealed class Blueprint : Component, ITooltipTarget
{
    public LevelPointerInteractionHandler? holdStreakHandler;

    /// <summary>What counts as choosing it.</summary>
    public PointerInteraction selectInteraction = PointerInteraction.Down;

    /// <summary>Seconds for which a card that is ready again shines.</summary>
    public float rechargeFlashTime = 0.5f;

    public SceneObject? emptyObj;
    public SceneObject? rootObj;
    public Image? standaloneBackground;
    public Image? mobileBackground;
    public Image? mobileFrameTop;
    public Image? mobileFrameBottom;
    public Image? iconImage;
    public Image? iconImageCommandBlock;
    public SceneObject? triggerCostObject;
    public Label? costText;

    /// <summary>What the cost is written on, hidden where there is none.</summary>
    public SceneObject? costPlate;
    public Image? twinkleImage;
    public Image? rechargeImage;
    public Image? rechargeFlashImage;
    public SceneObject? selectedObject;
    public SceneObject? disabledObject;
    public Label? hotkeyText;
    public UIModel? model;
    public TooltipAnchor? tooltipAnchor;

    /// <summary>
    /// Kept between 0 and 1 by SetRechargeFlashAlpha, which also copies it to the image. Write it
    /// only there, or the two drift apart.
    /// </summary>
    private float rechargeFlashAlpha;

    public event Action<Blueprint, PointerEvent, PointerInteraction>? OnPointerInteraction;
    public event Action<Blueprint, PointerEvent>? OnSelect;

    public UIModel? Model => model;
    public ITooltipAnchor? Anchor => tooltipAnchor;

    /// <summary>
    /// Leaves the disabled and selected marks and the recharge as they were; a reused card needs
    /// the other overload to reset them.
    /// </summary>
    public void UpdateView(BlueprintViewData viewData)
    {
        SetEmpty(viewData.empty);
        // No cost becomes an empty text, which SetCost takes as the sign to hide the plate.
        SetCost(viewData.cost ?? "");
        SetTriggerActive(viewData.triggerActive);
        standaloneBackground?.Sprite = viewData.standaloneBackground;
        mobileBackground?.Sprite = viewData.mobileBackground;
        mobileFrameTop?.Sprite = viewData.mobileFrameTop;
        mobileFrameBottom?.Sprite = viewData.mobileFrameBottom;
        // The same icon goes to both images, but at most one is enabled, picked by iconGrayscale.
        // Without an icon neither is.
        SetIcon(iconImage, viewData.icon, !viewData.iconGrayscale);
        SetIcon(iconImageCommandBlock, viewData.icon, viewData.iconGrayscale);
    }

    /// <summary>Shows a card with the marks that it has where blueprints are chosen.</summary>
    public void UpdateView(ChoosingBlueprintViewData viewData)
    {
        UpdateView(viewData.blueprint);
        SetDisabled(viewData.disabled);
        SetSelected(viewData.selected);
        SetRecharge(viewData.recharge);
    }

    public void SetEmpty(bool empty)
    {
        emptyObj?.Active = empty;
        rootObj?.Active = !empty;
    }

    public void SetCost(string cost)
    {
        costText!.Text = cost;
        costPlate?.Active = cost.Length > 0;
    }

    public void SetTriggerActive(bool active) => triggerCostObject!.Active = active;
    public void SetHotkeyText(string hotkey) => hotkeyText?.ShowKey(hotkey);

    /// <param name="charge">How much of the recharge is left, 0 to 1.</param>
    public void SetRecharge(float charge) => rechargeImage!.FillAmount = charge;

    /// <summary>Shines, now that it can be used again.</summary>
    public void RechargeFlash() => SetRechargeFlashAlpha(1);

    public void UpdateAnimation(float deltaTime)
    {
        // With a flash time of 0.5 and frames of 0.1 seconds, each call takes 0.2 away, so the
        // flash is gone after about five calls. Once it is at 0, the image is no longer written.
        if (rechargeFlashAlpha > 0)
            SetRechargeFlashAlpha(rechargeFlashAlpha - deltaTime / rechargeFlashTime);
    }

    public void SetDisabled(bool disabled) => disabledObject!.Active = disabled;
    public void SetSelected(bool selected) => selectedObject!.Active = selected;
    public void SetTwinkleAlpha(float alpha) => SetAlpha(twinkleImage!, alpha);

    protected override void OnCreate() => holdStreakHandler!.OnPointerInteraction += Tell;

    private void Tell(LevelPointerInteractionHandler handler, PointerEvent pointer, PointerInteraction interaction)
    {
        OnPointerInteraction?.Invoke(this, pointer, interaction);
        // Comes after the general event, so whoever listens to both hears the interaction first.
        // With Down as selectInteraction, a Down raises both events and a Drag only the first.
        if (interaction == selectInteraction)
            OnSelect?.Invoke(this, pointer);
    }

    private void SetRechargeFlashAlpha(float alpha)
    {
        rechargeFlashAlpha = Math.Clamp(alpha, 0, 1);
        SetAlpha(rechargeFlashImage!, rechargeFlashAlpha);
    }

    private static void SetIcon(Image? image, Sprite? icon, bool isShown)
    {
        if (image is not null)
            (image.Sprite, image.Enabled) = (icon, icon is not null && isShown);
    }

    private static void SetAlpha(Image image, float alpha) => image.Color = image.Color with { A = alpha };
}
