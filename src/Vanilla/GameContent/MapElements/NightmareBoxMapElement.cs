/*
 * Flips the saved nightmare flag, then changes to the map that is already open so that it is
 * entered again under the new setting; the flag has to be flipped first.
 */
namespace Lumo.Vanilla.GameContent.MapElements;

/// <summary>Turns the dream into a nightmare and back.</summary>
[AutoMapElementBehaviourDefinition(VanillaMapElementBehaviourNames.nightmareBox)]
public class NightmareBoxMapElement(string nsp, string name) : MapElementBehaviourDefinition(nsp, name)
{
    public override void OnClick(IMapElement element)
    {
        base.OnClick(element);
        Global.Saves.SetDreamIsNightmare(!Global.Saves.DreamIsNightmare());
        element.Map.ChangeMap(element.Map.GetMapID());
    }
}
