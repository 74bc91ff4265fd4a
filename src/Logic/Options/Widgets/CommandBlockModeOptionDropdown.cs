/*
 * Dropdown over the command block mode, enabled once the save has the command block unlocked.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.commandBlockMode)]
public class CommandBlockModeOptionDropdown(string nsp, string name) : SavedOptionDropdown(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.commandBlockMode;
    protected override string Context => LogicStrings.CONTEXT_COMMAND_BLOCK_MODE;
    /// <summary>
    /// The position is the stored value: 0 is "手选", 1 is "前位". Reordering would change the meaning
    /// of saved settings.
    /// </summary>
    protected override string[] Texts { get; } = ["手选", "前位"];

    public override bool ShouldEnable(IOptionContext context) => Global.Saves.IsCommandBlockUnlocked();
}
