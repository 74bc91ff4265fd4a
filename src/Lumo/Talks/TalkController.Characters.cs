/*
 * Keeps the list of characters on stage and brings them on or takes them off. An id is looked up
 * by a search through the list, which gives -1 for nobody, and the methods that take an index go
 * through GetCharacter, which turns an index out of range into null, so that such a call does
 * nothing. Removing an entry only ends the hold of this list; fading or destroying the object is a
 * separate step that comes before it.
 */
namespace Lumo.Talks;

// Who is on stage, in the order of their entrance. Whoever leaves is off the list at once, and fades on his own.
public sealed partial class TalkController
{
    private readonly List<(NamespaceID ID, CharacterSide Side, TalkCharacterController Character)> characterList = [];

    public void CreateCharacter(NamespaceID id, NamespaceID? variant, CharacterSide side)
    {
        var thing = characterTemplate.Object.Copy(characterRoot);
        // OnCreate switches the template off, so the copy is switched on explicitly.
        thing.Active = true;
        var character = thing.Get<TalkCharacterController>()!;
        character.SetVariant(id, variant);
        character.SetSide(side, Main.ResourceManager.GetCharacterMeta(id)?.faceRight ?? false);
        characterList.Add((id, side, character));
    }

    public void InitSectionCharacters(TalkSection? section)
    {
        foreach (var character in section?.characters ?? [])
            CreateCharacter(character.id, character.variant, ParseCharacterSide(character.side));
    }

    /// <summary>
    /// The first match wins: if an id was created twice, the later entry cannot be reached by id
    /// until the earlier one is gone.
    /// </summary>
    public int GetCharacterIndex(NamespaceID? id) => characterList.FindIndex(entry => entry.ID == id);
    public TalkCharacterController? GetCharacter(int index) => index >= 0 && index < characterList.Count ? characterList[index].Character : null;
    public void SetCharacterVariant(int index, NamespaceID? id, NamespaceID? variant) => GetCharacter(index)?.SetVariant(id, variant);

    public void CharacterLeave(NamespaceID id) => CharacterLeaveAt(GetCharacterIndex(id));

    public void CharacterLeaveAt(int index)
    {
        GetCharacter(index)?.SetLeaving(true);
        RemoveCharacterAt(index);
    }

    public void AllCharactersLeave()
    {
        // Backwards, because each call shortens the list: going up through three entries would
        // take the first, then the third, and miss the second.
        for (var i = characterList.Count - 1; i >= 0; i--)
            CharacterLeaveAt(i);
    }

    public void CharacterFaint(int index, float duration)
    {
        if (GetCharacter(index) is not { } character)
            return;
        character.SetDisappear(true);
        // The speed is the reciprocal of the duration: 2 gives 0.5.
        character.SetDisappearSpeed(1 / duration);
        RemoveCharacterAt(index);
    }

    public void ClearCharacters()
    {
        foreach (var (_, _, character) in characterList)
            character.Object.Destroy();
        characterList.Clear();
    }

    public bool RemoveCharacter(NamespaceID id) => RemoveCharacterAt(GetCharacterIndex(id));

    public bool RemoveCharacterAt(int index)
    {
        if (GetCharacter(index) is null)
            return false;
        characterList.RemoveAt(index);
        return true;
    }

    public bool DestroyCharacter(NamespaceID id) => DestroyCharacterAt(GetCharacterIndex(id));

    public bool DestroyCharacterAt(int index)
    {
        GetCharacter(index)?.Object.Destroy();
        return RemoveCharacterAt(index);
    }
}
