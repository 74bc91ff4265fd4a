namespace Lumo.Options;

/// <summary>What the documents say of the options.</summary>
public interface IOptionContent
{
    NamespaceID[] GetAllOptionItemsID();
    OptionItemMeta? GetOptionItemMeta(NamespaceID? id);
}
