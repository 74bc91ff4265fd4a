using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

// The game's definitions are made for one battle at a time: their detectors keep what they found last.
[assembly: Parallelization(Mode = ParallelMode.None)]

namespace Lumo.Battles.Tests;

internal static class BattlesSetup
{
    [ModuleInitializer]
    internal static void Run() => FullGame.Start();
}
