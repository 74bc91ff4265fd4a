/*
 * Toggle that binds SavedOptionToggle to the HDR lighting option, with no condition of its own.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.hdrLighting)]
public class HDRLightingOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.hdrLighting;
}
