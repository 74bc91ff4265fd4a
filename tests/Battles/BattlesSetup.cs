using System.Runtime.CompilerServices;

namespace Lumo.Battles.Tests;

internal static class BattlesSetup
{
    [ModuleInitializer]
    internal static void Run() => FullGame.Start();
}
