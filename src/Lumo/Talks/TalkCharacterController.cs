/*
 * Moves one character on stage and owns the portrait. The setters for speaking, leaving and
 * disappearing only store values; OnFrame turns them into two blend values, passes these to the
 * animator and destroys the object once it has left or fainted. OnDestroy then disposes of the
 * portrait, which is created when first needed.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.View.Talks;

namespace Lumo.Talks;

/// <summary>Somebody on stage: steps forward to speak, back to listen, and leaves or faints in the end.</summary>
public sealed class TalkCharacterController : GameComponent
{
    /// <summary>
    /// The blend creeps towards 0 ever more slowly, so a leaving character counts as gone a little
    /// before it.
    /// </summary>
    private const float GONE = 0.01f;

    private bool speaking;
    private bool leaving;
    private bool disappearing;
    /// <summary>
    /// Share of the fainting per second: 0.5 takes two seconds.
    /// </summary>
    private float disappearSpeed;
    private float disappearBlend;
    private float blendValue;
    private float blendVelocity;
    private CharacterPortrait? portrait;

    public float smoothTime = 0.1f;
    public float idleBlendValue = 0.8f;
    /// <summary>
    /// Read only when a portrait is created; a later change counts after RemovePortrait.
    /// </summary>
    public float textureScale = 0.7f;
    public TalkCharacterUI ui = null!;
    public Animator animator = null!;

    /// <summary>Nothing changes for somebody unknown, or a look that he does not have.</summary>
    public void SetVariant(NamespaceID? characterID, NamespaceID? variantID)
    {
        var meta = Main.ResourceManager.GetCharacterMeta(characterID);
        if ((variantID is null ? meta?.GetFirstVariant() : meta?.GetVariant(variantID)) is { } variant)
            SetVariant(variant);
    }

    public void SetVariant(TalkCharacterVariant variant)
    {
        var current = GetOrCreatePortrait();
        current.ChangeVariant(Main.TalkManager.GetPortraitViewData(variant));
        // Fetched anew after each ChangeVariant, which discards the former picture and its sprite.
        ui.SetSprite(current.GetSprite());
        ui.SetPivot(new Vector2(variant.pivotX, variant.pivotY));
        ui.SetWidthExtend(variant.widthExtend.X, variant.widthExtend.Y);
    }

    /// <summary>
    /// Left mirrors the whole figure, while flipX is handed over separately. Sides other than left
    /// and right shrink it to nothing.
    /// </summary>
    public void SetSide(CharacterSide side, bool flipX)
    {
        ui.SetFlipX(flipX);
        ui.SetScale(side switch
        {
            CharacterSide.Right => Vector3.One,
            CharacterSide.Left => new Vector3(-1, 1, 1),
            _ => Vector3.Zero,
        });
    }

    /// <summary>
    /// Puts it last among its siblings; the object must have a parent.
    /// </summary>
    public void SetToTheFirstLayer() => Object.SiblingIndex = Object.Parent!.Children.Count - 1;
    public void SetToTheLastLayer() => Object.SiblingIndex = 0;

    public void SetSpeaking(bool value) => speaking = value;
    public void SetLeaving(bool value) => leaving = value;
    public void SetDisappear(bool value) => disappearing = value;
    public void SetDisappearSpeed(float value) => disappearSpeed = value;
    /// <summary>
    /// The blend starts from 0 again, so the character steps in anew and without leftover speed.
    /// </summary>
    public void ResetMotion() => (blendValue, blendVelocity) = (0, 0);

    public CharacterPortrait GetOrCreatePortrait()
    {
        if (portrait is null)
        {
            portrait = Main.TalkManager.CreateCharacterPortrait();
            portrait.TextureScale = textureScale;
        }

        return portrait;
    }

    /// <summary>
    /// Tells whether there was a portrait; a second call changes nothing.
    /// </summary>
    public bool RemovePortrait()
    {
        if (portrait is null)
            return false;
        portrait.Dispose();
        portrait = null;
        return true;
    }

    protected override void OnFrame(float deltaTime)
    {
        // Leaving goes before speaking: whoever leaves moves towards 0 even in mid-speech.
        var target = leaving ? 0 : speaking ? 1 : idleBlendValue;
        blendValue = SmoothDamp(blendValue, target, ref blendVelocity, deltaTime);
        if (disappearing)
            disappearBlend = Math.Clamp(disappearBlend + disappearSpeed * deltaTime, 0, 1);
        animator.SetFloat("Blend", blendValue);
        animator.SetFloat("DisappearBlend", disappearBlend);
        if ((leaving && blendValue <= GONE) || (disappearing && disappearBlend >= 1))
            Object.Destroy();
    }

    protected override void OnDestroy() => RemovePortrait();

    // Comes to rest at the target without ever passing it.
    private float SmoothDamp(float value, float target, ref float velocity, float deltaTime)
    {
        // A critically damped spring. The default smoothTime of 0.1 gives an omega of 20, and the
        // lower limit prevents a division by zero.
        var omega = 2 / MathF.Max(smoothTime, 0.0001f);
        var x = omega * deltaTime;
        // Stands in for e to the power of -x. For a frame of 0.02 seconds x is 0.4 and decay is 1
        // / 1.49184, about 0.670.
        var decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = value - target;
        var step = (velocity + omega * change) * deltaTime;
        velocity = (velocity - omega * step) * decay;
        // From 0 towards 1 at rest, with x = 0.4: change is -1, step is -0.4, and the result is 1
        // - 1.4 * 0.670, about 0.06. The start is gentle because the velocity has to build up
        // first.
        var result = target + (change + step) * decay;
        // True while the result has not reached the target from the side where value lies.
        // Otherwise the value is set on the target and the velocity cleared, so that it does not
        // swing on.
        if (target - value > 0 != result > target)
            return result;
        velocity = 0;
        return target;
    }
}
