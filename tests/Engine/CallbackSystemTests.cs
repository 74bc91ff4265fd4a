/*
 * Checks in which order the callback system runs triggers, how filters and breaks choose among
 * them, and what happens when triggers change, fail or nest during a run. Add registers a trigger
 * that writes its name to a shared list, and Run clears that list, raises the event and returns
 * the names in the order they ran.
 */
namespace Lumo.Engine.Tests;

public class CallbackSystemTests
{
    private readonly CallbackType<StringCallbackParams> _event = new();
    private readonly CallbackSystem _system = new();
    private readonly List<string> _calls = [];

    private Trigger<StringCallbackParams> Add(string name, int priority = 0, object? filter = null, Action<CallbackResult>? also = null)
    {
        // The name is noted before the extra action, so a trigger that throws still shows up in
        // the list.
        var trigger = new Trigger<StringCallbackParams>(_event, (_, result) =>
        {
            _calls.Add(name);
            also?.Invoke(result);
        }, priority, filter);
        _system.AddCallback(trigger);
        return trigger;
    }

    private string Run(object? filter = null)
    {
        // Nested runs must call the system directly, since this would wipe the names of the outer
        // run.
        _calls.Clear();
        _system.RunCallbackFiltered(_event, new("x"), filter);
        return string.Join(' ', _calls);
    }

    /// <summary>
    /// A new trigger goes in front of the first equal one that a halving search meets. With equal
    /// priorities the list grows as A, B A, C B A, C D B A, C E D B A: for D and E the middle is
    /// the second place. Different priorities still run from low to high.
    /// </summary>
    [Theory]
    [InlineData("A0 B0 C0 D0 E0", "C E D B A")]
    [InlineData("A0 B10 C0 D-5 E0 F10", "D E C A F B")]
    public void Equal_priorities_run_in_the_order_of_insertion_by_halving(string added, string expected)
    {
        foreach (var trigger in added.Split(' '))
            Add(trigger[..1], int.Parse(trigger[1..]));
        Assert.Equal(expected, Run());
    }

    [Fact]
    public void A_break_stops_the_triggers_after_it()
    {
        Add("1", 1);
        Add("2", 2, also: result => result.SetFinalValue(false));
        Add("3", 3);
        var result = new CallbackResult(true);
        _system.RunCallbackWithResult(_event, new("x"), result);
        Assert.Equal(["1", "2"], _calls);
        Assert.True(result.IsBreakRequested);
        Assert.False(result.GetValue<bool>());
        // The break belongs to the result of one run, so later runs start afresh.
        Assert.Equal("1 2", Run());
        Assert.Equal("1 2", Run());
    }

    [Fact]
    public void A_run_without_triggers_leaves_the_answer_alone()
    {
        var result = new CallbackResult(true);
        _system.RunCallbackWithResult(_event, new("x"), result);
        Assert.True(result.GetValue<bool>());
        // Removing a trigger that was not added is answered with false.
        Assert.False(_system.RemoveCallback(new Trigger<StringCallbackParams>(_event, (_, _) => { }, 0)));
    }

    /// <summary>
    /// A trigger without a filter runs for any value, and a run without one reaches all triggers.
    /// Otherwise type and value must both match, so the long 2 does not meet the int 2.
    /// </summary>
    [Fact]
    public void A_filter_is_met_by_an_equal_value_of_its_kind()
    {
        Add("all", 0);
        Add("two", 1, 2);
        Add("id", 2, new NamespaceID("test", "a"));
        Assert.Equal("all two id", Run(null));
        Assert.Equal("all two", Run(CallbackFilter.Of(2)));
        Assert.Equal("all", Run(2L));
        Assert.Equal("all id", Run(new NamespaceID("test", "a")));
    }

    /// <summary>
    /// A run keeps to the triggers it began with: 2 still runs after 1 has removed it, and the new
    /// 0 waits for the next run, where its priority puts it first.
    /// </summary>
    [Fact]
    public void Triggers_may_come_and_go_while_an_event_runs()
    {
        Trigger<StringCallbackParams>? last = null;
        var added = false;
        Add("1", 1, also: _ =>
        {
            _system.RemoveCallback(last!);
            // Without this the second run would add another 0.
            if (!added)
                Add("0");
            added = true;
        });
        last = Add("2", 2);
        Assert.Equal("1 2", Run());
        Assert.Equal("0 1", Run());
    }

    [Fact]
    public void A_trigger_added_twice_runs_and_is_removed_twice()
    {
        var trigger = Add("1");
        _system.AddCallback(trigger);
        Assert.Equal("1 1", Run());
        Assert.True(_system.RemoveCallback(trigger));
        Assert.True(_system.RemoveCallback(trigger));
        Assert.False(_system.RemoveCallback(trigger));
        Assert.Equal("", Run());
    }

    [Fact]
    public void A_failure_ends_the_run_and_nothing_else()
    {
        Add("1", 1, also: _ => throw new InvalidOperationException("oops"));
        Add("2", 2);
        Assert.Equal("oops", Assert.Throws<InvalidOperationException>(() => Run()).Message);
        // The second run must reach the trigger again, which shows that the failure left the
        // system usable.
        Assert.Equal("oops", Assert.Throws<InvalidOperationException>(() => Run()).Message);
        // Run threw before it could return, so the list is read directly.
        Assert.Equal(["1"], _calls);
    }

    /// <summary>
    /// The first three calls of "in" each start another run and the fourth breaks. That break stops
    /// "out" in the innermost run only, which leaves four "in" and three "out".
    /// </summary>
    [Fact]
    public void Runs_may_nest_and_each_has_its_own_answer()
    {
        var depth = 0;
        Add("in", 1, also: result =>
        {
            if (depth++ < 3)
                _system.RunCallback(_event, new("x"));
            else
                result.Break();
        });
        Add("out", 2);
        Assert.Equal("in in in in out out out", Run());
    }

    [Fact]
    public void Plain_runs_allocate_nothing()
    {
        // Measured without triggers first, then with one that matches.
        Assert.Equal(0, Allocations.Of(() => _system.RunCallbackFiltered(_event, new("x"), CallbackFilter.Of(2))));
        // Add would not do here, as its triggers write to a list.
        var trigger = new Trigger<StringCallbackParams>(_event, (_, _) => { }, 0, 2);
        _system.AddCallback(trigger);
        Assert.Equal(0, Allocations.Of(() => _system.RunCallbackFiltered(_event, new("x"), CallbackFilter.Of(2))));
    }

    /// <summary>
    /// No value reads as the default. An int widens to float, but a float asked for as int gives 0,
    /// not 3.
    /// </summary>
    [Fact]
    public void A_result_reads_as_the_type_asked_for()
    {
        Assert.False(new CallbackResult().GetValue<bool>());
        Assert.Equal(3f, new CallbackResult(3).GetValue<float>());
        Assert.Equal(0, new CallbackResult(3f).GetValue<int>());
    }
}
