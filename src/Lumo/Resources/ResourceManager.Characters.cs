/*
 * Looks up talk characters by ID and translates their names; for an unknown ID an empty key goes
 * to the translation instead of a failure.
 */
namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    public TalkCharacterMetaList? GetCharacterMetaList(string nsp) => GetList(nsp, mod => mod.TalkCharacterMetaList);
    public TalkCharacterMeta? GetCharacterMeta(NamespaceID? id) => Find(id, mod => mod.TalkCharacterMetaList?.metas, character => character.id);
    public string GetCharacterName(NamespaceID? id) => GetCharacterName(GetCharacterMeta(id)?.name ?? string.Empty);
    public string GetCharacterName(string nameKey) => Translate(nameKey, LogicStrings.CONTEXT_CHARACTER_NAME);
}
