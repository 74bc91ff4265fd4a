using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Entities;

/// <summary>The bars of one source, one above the other.</summary>
public sealed class HPBarList : Component
{
    public Canvas? canvas;
    public ElementList? barList;

    public void SetBarCount(int count) => barList!.updateList(count);
    public int GetBarCount() => barList!.Count;
    public void UpdateBar(int index, HPBarViewData viewData) => barList!.getElement<HPBar>(index)?.UpdateBar(viewData);

    /// <summary>Shows these bars and no others.</summary>
    public void SetBars(IReadOnlyList<HPBarViewData> bars)
    {
        SetBarCount(bars.Count);
        for (var i = 0; i < bars.Count; i++)
            UpdateBar(i, bars[i]);
    }

    /// <summary>Its numbers are read even while the camera stands on its head.</summary>
    public void StandUpright() => canvas!.Object.Angles = canvas.EventCamera?.Object.Angles ?? Vector3.Zero;

    public void SetActive(bool active) => Object.Active = active;
    public bool IsActiveSelf() => Object.Active;
    public void SetCamera(Camera? camera) => canvas!.Camera = camera;
}
