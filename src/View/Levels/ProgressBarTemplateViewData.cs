using Lumo.Platform.Graphics;

namespace Lumo.View.Levels;

/// <summary>The look of a progress bar.</summary>
/// <param name="padding">How far the bar lies inside of its frame: left, bottom, right, top.</param>
public readonly record struct ProgressBarTemplateViewData(
    Vector2 size, Sprite? backgroundSprite, Sprite? foregroundSprite, Sprite? barSprite, Sprite? iconSprite,
    bool fromLeft, ProgressBarMode barMode, Vector4 padding, Vector2 textOffset);
