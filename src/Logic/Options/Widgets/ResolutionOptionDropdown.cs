/*
 * Dropdown over the supported resolutions. The current one may be missing from that list;
 * FillItems then appends it, and the other methods treat the index just past the list as that
 * extra entry.
 */
namespace Lumo.Logic.Options.Widgets;

/// <summary>Changes the display itself; nothing is stored.</summary>
[AutoOptionWidgetDefinition(LogicOptionWidgetNames.resolution)]
public class ResolutionOptionDropdown(string nsp, string name) : OptionDropdownDefinition(nsp, name)
{
    /// <summary>
    /// The rate shows at most two decimals: 59.94 stays "59.94", and 60 has no decimal point.
    /// </summary>
    private const string RESOLUTION_TEXT = "{0}x{1} @{2:0.##}Hz";

    public override bool ShouldEnable(IOptionContext context) => !Global.Game.IsMobile();

    public override void FillItems(IOptionContext context, List<string> items)
    {
        var display = IDisplay.Current;
        var resolutions = display.SupportedResolutions.ToList();
        if (!resolutions.Contains(display.Resolution))
            resolutions.Add(display.Resolution);
        items.AddRange(resolutions.Select(r => Global.Localization.GetText(RESOLUTION_TEXT, r.Width, r.Height, r.RefreshRate)));
    }

    public override int GetValue(IOptionContext context)
    {
        var supported = IDisplay.Current.SupportedResolutions.ToList();
        var index = supported.IndexOf(IDisplay.Current.Resolution);
        // With 5 supported resolutions and the current one not among them this gives 5, where
        // FillItems put it.
        return index < 0 ? supported.Count : index;
    }

    public override void OnValueChanged(IOptionContext context, int index)
    {
        var supported = IDisplay.Current.SupportedResolutions;
        // The appended entry is the resolution already in use, so choosing it does nothing.
        if (index < supported.Count)
            IDisplay.Current.SetResolution(supported[index]);
    }
}
