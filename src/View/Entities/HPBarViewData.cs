using Lumo.Platform.Graphics;

namespace Lumo.View.Entities;

/// <param name="barAmount">How full it is, from 0 to 1.</param>
public readonly record struct HPBarViewData(Color barColor, float barAmount, string text, Sprite? icon);
