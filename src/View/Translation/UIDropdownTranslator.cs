using Lumo.Platform.Widgets;

namespace Lumo.View.Translation;

public sealed class UIDropdownTranslator : TranslateComponentText<Dropdown>
{
    public List<string> keys = [];

    protected override string? getKeyInner() => null;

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
