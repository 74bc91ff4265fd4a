/*
 * Ties a toggle to the boolean option given by Item, so that a subclass only has to supply the ID.
 */
namespace Lumo.Logic.Options;

/// <summary>A toggle over one option, kept at once.</summary>
public abstract class SavedOptionToggle(string nsp, string name) : OptionToggleDefinition(nsp, name)
{
    protected abstract NamespaceID Item { get; }

    public override bool GetValue(IOptionContext context) => Global.Options.GetOptionBool(Item);

    public override void OnValueChanged(IOptionContext context, bool value)
    {
        Global.Options.SetOptionBool(Item, value);
        // Must come after the set, or the save would miss the new value.
        Global.Options.SaveOptions();
    }
}
