namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A puzzle with one board.</summary>
public abstract class IZombiePuzzleStage : StageDefinition
{
    protected IZombiePuzzleStage(string nsp, string name, NamespaceID layout) : base(nsp, name) =>
        AddBehaviour(new IZombiePuzzleBehaviour(this, layout));
}

[AutoStageDefinition(VanillaStageNames.puzzleIZombie)]
public class PuzzleIZombieStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleIZombie);

[AutoStageDefinition(VanillaStageNames.puzzleISkeleton)]
public class PuzzleISkeletonStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleISkeleton);

[AutoStageDefinition(VanillaStageNames.puzzleCanYouPassIt)]
public class PuzzleCanYouPassItStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleCanYouPassIt);

[AutoStageDefinition(VanillaStageNames.puzzleAbsoluteDefense)]
public class PuzzleAbsoluteDefenseStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleAbsoluteDefense);

[AutoStageDefinition(VanillaStageNames.puzzleDeadBalloon)]
public class PuzzleDeadBalloonStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleDeadBalloon);

[AutoStageDefinition(VanillaStageNames.puzzleUnbreakable)]
public class PuzzleUnbreakableStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleUnbreakable);

[AutoStageDefinition(VanillaStageNames.puzzleMineclear)]
public class PuzzleMineclearStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleMineclear);

[AutoStageDefinition(VanillaStageNames.puzzleFireInTheHole)]
public class PuzzleTerrorWarsStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleFireInTheHole);

[AutoStageDefinition(VanillaStageNames.puzzleAllYourObservesAreBelongToUs)]
public class PuzzleAYOABTUStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleAllYourObservesAreBelongToUs);

[AutoStageDefinition(VanillaStageNames.puzzleQuillfen)]
public class PuzzleQuillfenStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleQuillfen);

[AutoStageDefinition(VanillaStageNames.puzzleImInChargeNow)]
public class PuzzleImInChargeNowStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleImInChargeNow);

[AutoStageDefinition(VanillaStageNames.puzzleBreakApart)]
public class PuzzleBreakApartStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleBreakApart);

[AutoStageDefinition(VanillaStageNames.puzzleCatzomware)]
public class PuzzleCatzomwareStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleCatzomware);

[AutoStageDefinition(VanillaStageNames.iZombieDebug)]
public class IZombieDebugStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.iZombieDebug);

[AutoStageDefinition(VanillaStageNames.puzzleIZombieEndless)]
public class PuzzleIZombieEndlessStage : StageDefinition
{
    public PuzzleIZombieEndlessStage(string nsp, string name) : base(nsp, name) => AddBehaviour(new IZombieEndlessBehaviour(this));
}

[AutoStageDefinition(VanillaStageNames.puzzleIZombieEndless2)]
public class PuzzleIZombieEndless2Stage : StageDefinition
{
    public PuzzleIZombieEndless2Stage(string nsp, string name) : base(nsp, name) => AddBehaviour(new IZombieEndless2Behaviour(this));
}

/// <summary>The mausoleum's puzzle day.</summary>
[AutoStageDefinition(VanillaStageNames.mausoleum6)]
public class Mausoleum6Stage : StageDefinition
{
    public Mausoleum6Stage(string nsp, string name) : base(nsp, name) => AddBehaviour(new Mausoleum6Behaviour(this));
}
