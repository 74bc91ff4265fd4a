/*
 * Picks the eye's picture from its age and sets its opacity, as its caller asks.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>An eye that opens in the dark.</summary>
public sealed class NightmareEye : Component
{
    /// <summary>
    /// The order of pictures by step. At 1.5 ticks each, time 4 gives step 2, and from 12 on the
    /// last entry holds.
    /// </summary>
    private static readonly int[] indexes = [0, 1, 2, 3, 4, 5, 6, 7, 6];

    /// <summary>Ticks for each picture.</summary>
    public float interval = 1.5f;
    public SpriteRenderer? eyeRenderer;
    public AnimationSpriteSetter? spriteSetter;

    public void SetTime(float time) => spriteSetter?.SetSpriteIndex(indexes[Math.Clamp((int)(time / interval), 0, indexes.Length - 1)]);
    public void SetAlpha(float alpha) => eyeRenderer?.Color = eyeRenderer.Color with { A = alpha };
    public float GetAlpha() => eyeRenderer?.Color.A ?? 0;
}
