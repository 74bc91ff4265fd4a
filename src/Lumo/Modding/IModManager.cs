namespace Lumo.Modding;

public interface IModManager
{
    /// <summary>Hands over the rules of a mod whose content is known.</summary>
    void RegisterMod(IModLogic logic);
}
