namespace Lumo.Logic.Options;

/// <summary>A dropdown over one option whose value is the index of the choice, kept at once.</summary>
public abstract class SavedOptionDropdown(string nsp, string name) : OptionDropdownDefinition(nsp, name)
{
    protected abstract NamespaceID Item { get; }
    protected abstract string Context { get; }
    protected abstract string[] Texts { get; }

    public override void FillItems(IOptionContext context, List<string> items) =>
        items.AddRange(Texts.Select(text => Global.Localization.GetTextParticular(text, Context)));

    public override int GetValue(IOptionContext context) => Global.Options.GetOptionInt(Item);

    public override void OnValueChanged(IOptionContext context, int index)
    {
        Global.Options.SetOptionInt(Item, index);
        Global.Options.SaveOptions();
    }
}
