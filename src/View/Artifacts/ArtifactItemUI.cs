/*
 * Shows one artifact's icon and number, passes pointer enter and exit on with itself as the
 * argument, and steers the icon's animator. Glowing, grayscale and shine go through Shown, so they
 * reach the animator only while its object is active. Time comes from the caller through
 * UpdateAnimator.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Artifacts;

/// <summary>An artifact that is at work in a level.</summary>
public sealed class ArtifactItemUI : Component, ITooltipTarget, IPointerEnterHandler, IPointerExitHandler
{
    public Animator? animator;

    /// <summary>All of them show the icon.</summary>
    public List<Image> iconImages = [];
    public Label? numText;
    public TooltipAnchor? tooltipAnchor;

    public event Action<ArtifactItemUI>? OnPointerEnter;
    public event Action<ArtifactItemUI>? OnPointerExit;

    public ITooltipAnchor? Anchor => tooltipAnchor;

    public void SetIcon(Sprite? sprite)
    {
        foreach (var image in iconImages)
            (image.Sprite, image.Enabled) = (sprite, sprite is not null);
    }

    public void SetNumber(string number) => numText!.Text = number;

    // What is asked of an icon while nobody sees it is forgotten.
    public void SetGlowing(bool glowing) => Shown?.SetBool("Glowing", glowing);
    public void SetGrayscale(bool grayscale) => Shown?.SetBool("Grayscale", grayscale);
    public void Shine() => Shown?.SetTrigger("Shine");

    public void UpdateAnimator(float deltaTime)
    {
        if (Shown is not { } shown)
            return;
        // Switched off before the step by hand, so that the animator does not also run on its own
        // and advance twice.
        shown.Enabled = false;
        shown.Update(deltaTime);
    }

    /// <summary>
    /// Saving and loading use the animator itself, not Shown, so they also reach a hidden icon, but
    /// the field must be set.
    /// </summary>
    public SerializableAnimator GetSerializableAnimator() => new(animator!);
    public void LoadFromSerializableAnimator(SerializableAnimator seri) => seri.Deserialize(animator!);

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);

    private Animator? Shown => animator is { Object.IsActive: true } shown ? shown : null;
}
