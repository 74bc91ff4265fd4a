using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>What each card that a player has by then does to those who come that day. A dispenser counts 1 against a plain zombie.</summary>
internal static class PowerTable
{
    public static void Print(NamespaceID stage)
    {
        var level = new StageGame(stage, 1).Level;
        var enemies = Experience.FindEnemies(level).ToArray();
        Console.WriteLine($"{"",-20} {"cost",4} {string.Concat(enemies.Select(static enemy => $" {enemy.Path,-22}"))}");
        foreach (var card in Story.GetBlueprints(stage))
        {
            var powers = enemies.Select(enemy => Experience.GetPower(level, card, enemy, level.Content.GetEntityDefinition(enemy)!.IsFlyingEnemy()));
            Console.WriteLine(
                $"{card.Path,-20} {level.Content.GetEntityDefinition(card)!.GetCost(),4} {string.Concat(powers.Select(static power => $" {power,-22:0.00}"))}");
        }
    }
}
