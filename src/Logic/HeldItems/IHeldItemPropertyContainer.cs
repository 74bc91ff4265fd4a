/*
 * Gives builders and held data the same property access, so the LogicHeldItemProps extensions
 * serve both.
 */
namespace Lumo.Logic.HeldItems;

public interface IHeldItemPropertyContainer
{
    T? GetProperty<T>(PropertyKey<T> key);
    void SetProperty<T>(PropertyKey<T> key, T? value);
}
