/*
 * A grid kind with a name in the test namespace only.
 */
namespace Lumo.Engine.Tests.Game;

public class TestGrid(string name) : GridDefinition("test", name);
