using Lumo.Platform.Widgets;

namespace Lumo.View.Translation;

public sealed class UIDropdownTranslator : TranslateComponent<Dropdown>
{
    /// <summary>For translators.</summary>
    public string comment = "";
    public string context = "";
    public List<string> keys = [];

    protected override string? getKeyInner() => null;
    protected override string getCommentInner() => comment;
    protected override string getContextInner() => context;

    protected override IEnumerable<string> getKeysInner()
    {
        // Later the options are translations themselves.
        if (keys.Count == 0)
            keys.AddRange(Component?.Options ?? []);
        return keys;
    }

    protected override void Translate()
    {
        if (Component is { } dropdown)
            dropdown.Options = [.. getKeysInner().Select(Translate)];
    }
}
