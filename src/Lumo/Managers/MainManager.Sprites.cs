namespace Lumo.Managers;

// Which picture the player sees: without blood if they do not want any, and with the words of their language.
public sealed partial class MainManager
{
    private const string CENSORED = "_censored";

    public Sprite? GetFinalSprite(SpriteReference? reference) => GetFinalSprite(reference, LanguageManager.GetCurrentLanguage());
    public Sprite? GetFinalSprite(Sprite? sprite) => GetFinalSprite(ResourceManager.GetSpriteReference(sprite)) ?? sprite;
    public Sprite? GetFinalSprite(Sprite? sprite, string language) => GetFinalSprite(ResourceManager.GetSpriteReference(sprite), language) ?? sprite;

    public Sprite? GetFinalSprite(SpriteReference? reference, string language)
    {
        if (!SpriteReference.IsValid(reference))
            return null;
        var censored = OptionsManager.HasBloodAndGore() ? null : Find(Censor(reference));
        return censored ?? Find(reference);

        Sprite? Find(SpriteReference r) => LanguageManager.GetLocalizedSprite(r, language) ?? ResourceManager.GetSprite(r);
    }

    private static SpriteReference Censor(SpriteReference reference)
    {
        var id = new NamespaceID(reference.ID!.SpaceName, reference.ID.Path + CENSORED);
        return reference.IsSheet ? new SpriteReference(id, reference.Index) : new SpriteReference(id);
    }
}
