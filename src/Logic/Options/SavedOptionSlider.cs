/*
 * Ties a slider to the float option given by Item: moving sets the value, and only the end of the
 * edit saves it.
 */
namespace Lumo.Logic.Options;

/// <summary>A slider over one option, kept when the player lets go.</summary>
public abstract class SavedOptionSlider(string nsp, string name) : OptionSliderDefinition(nsp, name)
{
    protected abstract NamespaceID Item { get; }

    public override float GetValue(IOptionContext context) => Global.Options.GetOptionFloat(Item);
    public override void OnValueChanged(IOptionContext context, float value) => Global.Options.SetOptionFloat(Item, value);

    public override void OnEndEdit(IOptionContext context, float value)
    {
        // Sets the final value first, so that the save includes it.
        OnValueChanged(context, value);
        Global.Options.SaveOptions();
    }
}
