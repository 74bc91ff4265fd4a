using Lumo.Logic.Saves;
using Lumo.Platform.Widgets;

namespace Lumo.Application.Tests;

// Players come and go while the disk fails once.
public sealed partial class ProfileTests
{
    [Theory]
    [InlineData("switch"), InlineData("make"), InlineData("rename"), InlineData("delete"), InlineData("leave")]
    public void Nothing_is_lost_whichever_step_fails_on_the_disk(string deed)
    {
        var hasFailed = true;
        for (var step = 1; hasFailed; step++)
        {
            int[] slots = [Add("Dee", 7), Add("Eve", 8)];
            session.Do(Scene.DisplayMainmenu);
            session.Do(() => Saves.SetMoney(100 + step));

            disk.StepsToFailure = step;
            var isDone = Do(deed);
            Assert.True(HearAll() || isDone(), $"Nobody hears that step {step} failed.");
            Assert.Equal(Saves.GetCurrentUserName(), Menu.ui.userNameText.Text);
            Leave();
            (hasFailed, disk.StepsToFailure) = (disk.StepsToFailure <= 0, 0);

            // The next day.
            var (player, names) = (Saves.GetCurrentUserIndex(), GetNames());
            session.Do(Saves.Load);
            Assert.Equal((player, names), (Saves.GetCurrentUserIndex(), GetNames()));
            foreach (var (slot, money) in slots.Zip([7, 100 + step]).Where(slot => Saves.UserExists(slot.First)))
            {
                Saves.SetCurrentUserIndex(slot);
                Assert.Equal(money, Saves.GetMoney());
            }
            RemoveGuests();
        }
    }

    private string GetNames() => string.Join(' ', Saves.GetAllUsers().Select(user => user?.Username ?? "-"));

    // Plays from now on, and has this much money on the disk.
    private int Add(string name, int money)
    {
        var slot = Saves.CreateNewUser(name);
        Saves.SetCurrentUserIndex(slot);
        Saves.SetMoney(money);
        Saves.SaveToFile();
        return slot;
    }

    private void RemoveGuests()
    {
        disk.StepsToFailure = 0;
        Saves.SetCurrentUserIndex(0);
        foreach (var slot in Enumerable.Range(1, 7).Where(slot => Saves.GetUserName(slot) is "Dee" or "Eve" or "Flo"))
            Saves.DeleteUser(slot);
        Saves.SaveUserList();
    }

    // Gives whether it has come to pass.
    private Func<bool> Do(string deed)
    {
        var dialog = Menu.ui.userManageDialog;
        Choose(deed == "switch" ? "Dee" : "Eve");
        switch (deed)
        {
            case "switch":
                session.Click(dialog.switchButton!.Object);
                return () => Saves.GetCurrentUserName() == "Dee";
            case "make" or "rename":
                session.Click((deed == "make" ? dialog.userList!.createNewUserButton : dialog.renameButton)!.Object);
                session.Click(Scene.inputNameDialog.ui.inputField!.Object);
                session.Write("Flo");
                session.Click(Scene.inputNameDialog.ui.confirmButton!.Object);
                return () => GetNames().Contains("Flo", StringComparison.Ordinal);
            case "delete":
                session.Click(dialog.deleteButton!.Object);
                session.Play(0.7f);
                Answer();
                return () => !GetNames().Contains("Eve", StringComparison.Ordinal);
            default:
                return () => true;
        }
    }

    private void Leave()
    {
        var isLeaving = false;
        session.Do(() => isLeaving = session.Main.Program.Loop!.Quitting!());
        if (isLeaving)
            return;
        Assert.True(HearAll());
        session.Do(() => Assert.True(session.Main.Program.Loop!.Quitting!()));
    }

    // Whatever the game has to say.
    private bool HearAll()
    {
        var hasHeard = false;
        for (session.Play(0.7f); Scene.HasDialog(); session.Play(0.7f))
        {
            Answer();
            hasHeard = true;
        }
        return hasHeard;
    }

    // Yes, I have read it, or I stay.
    private void Answer() => session.Click(Scene.ui.dialog.Object.GetAllInChildren<Button>().First().Object);
}
