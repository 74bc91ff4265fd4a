namespace Lumo.Modding;

public interface IModManager
{
    /// <summary>The game that mods join.</summary>
    MainManager Main { get; }

    /// <summary>Hands over the rules of a mod whose content is known.</summary>
    void RegisterMod(IModLogic logic);
}
