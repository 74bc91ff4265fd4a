using System.Diagnostics;
using CustomBuilder;

namespace Lumo.Tests.Plugins;

public sealed class GitDescriberTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public GitDescriberTests()
    {
        Assert.SkipUnless(HasGit, "There is no git.");
        Git("init -q");
        Git("config user.name Ann");
        Git("config user.email ann@example.com");
    }

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_commit_is_named_by_the_nearest_tag(bool isPacked)
    {
        Commit(1);
        Pack();
        Assert.Equal($"0.0.0-g{Head()}", Describe());
        Git("tag 1.0");
        Commit(2);
        Git("tag -a 1.1 -m Second");
        Pack();
        Assert.Equal($"1.1-g{Head()}", Describe());
        Commit(3);
        Commit(3);
        Pack();
        Assert.Equal($"1.1-{6}-g{Head()}", Describe());

        void Pack()
        {
            if (isPacked)
                Git("gc -q --aggressive --prune=now");
        }
    }

    [Fact]
    public void A_second_work_tree_is_named_by_its_own_commit()
    {
        Commit(1);
        Git("tag 1.0");
        Git("worktree add -q second");
        Commit(1);
        Assert.Equal($"1.0-g{Git("rev-parse second")[..7]}", new GitDescriber(folder.File(".git/worktrees/second")).Describe());
    }

    [Fact]
    public void Without_a_repository_there_is_nothing_to_describe() =>
        Assert.Throws<FileNotFoundException>(() => new GitDescriber(folder.File("nowhere")));

    private string Describe() => new GitDescriber(folder.File(".git")).Describe();
    private string Head() => Git("rev-parse HEAD")[..7];

    // Texts that hardly differ are packed as changes to each other.
    private void Commit(int count)
    {
        for (var i = 0; i < count; i++)
            Git($"commit -q --allow-empty -m \"{string.Concat(Enumerable.Repeat("The same old story. ", 40))}{Guid.NewGuid()}\"");
    }

    private static bool HasGit => Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator)
        .Any(folder => File.Exists(Path.Combine(folder, "git")) || File.Exists(Path.Combine(folder, "git.exe")));

    private string Git(string arguments)
    {
        var start = new ProcessStartInfo("git", arguments) { WorkingDirectory = folder.Path, RedirectStandardOutput = true };
        // Whoever runs the tests may sign commits, or keep hooks.
        start.Environment["GIT_CONFIG_GLOBAL"] = "/dev/null";
        using var process = Process.Start(start)!;
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
        return output;
    }
}
