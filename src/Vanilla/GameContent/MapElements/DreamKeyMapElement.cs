namespace Lumo.Vanilla.GameContent.MapElements;

/// <summary>Opens the way between the town and the dream, once somebody has told the player about it.</summary>
[AutoMapElementBehaviourDefinition(VanillaMapElementBehaviourNames.dreamKey)]
public class DreamKeyMapElement(string nsp, string name) : MapElementBehaviourDefinition(nsp, name)
{
    public override void OnClick(IMapElement element)
    {
        base.OnClick(element);
        var map = element.Map;
        map.SetRaycastBlockerActive(true);
        if (map.GetMapID() != VanillaMapID.halloween)
            map.ChangeMap(VanillaMapID.halloween);
        else if (Global.Saves.IsGroupUnlocked(LogicUnlockGroupID.chapter_Dream))
            map.ChangeMap(VanillaMapID.dream);
        else
            map.GetTalkSystem().SimpleStartTalk(VanillaTalkID.halloweenFinal, 0);
    }
}
