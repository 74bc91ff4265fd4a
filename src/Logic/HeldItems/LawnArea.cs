/*
 * Tells which part of the lawn a HeldItemTargetLawn points at.
 */
namespace Lumo.Logic.HeldItems;

public enum LawnArea
{
    Side = 0,
    Main = 1,
    Bottom = 2,
}
