using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.View.Translation;
using YomriI18n;

namespace Lumo.View.Tooltips;

/// <summary>Something in the interface that tells more about itself when the pointer rests on it.</summary>
public sealed class TooltipHandler : Component, ITooltipTarget, ITranslateComponent, IPointerEnterHandler, IPointerExitHandler
{
    public TooltipAnchor? anchor;
    public string text = "";
    public string context = "";

    /// <summary>For translators.</summary>
    public string comment = "";

    public event Action<TooltipHandler>? OnPointerEnter;
    public event Action<TooltipHandler>? OnPointerExit;

    public ITooltipAnchor? Anchor => anchor;
    public string Key => text;
    public string Context => context;
    public string Comment => comment;
    public IEnumerable<string>? Keys => null;
    public string Path => TranslationPath.Of(Object);

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);
}
