/*
 * Checks a state machine and an object pool on their own, without a host or a container. The
 * machine is set up state by state, sealed with Finalize and then driven by triggers, while the
 * pool is filled by Initialize and judged by how often it gives and takes. Both tests end by
 * tearing the object down and using it again.
 */
using Tessary.Client.Core.Libraries.Pools;
using Tessary.Client.Core.Libraries.StateMachines;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class StateMachineAndPoolTests
{
    [Fact]
    public void A_machine_exits_acts_and_enters_in_order_and_can_be_set_up_again()
    {
        List<string> seen = [];
        var machine = new FiniteStateMachine<char, int>();
        machine.OnStateTransitionNotPossible += (state, trigger) => seen.Add($"no {trigger} in {state}");
        machine.AddState('a').OnEntryAction(() => seen.Add("+a")).OnExitAction(() => seen.Add("-a"))
            .AddTransition('a', 0).AddTransition('b', 1, () => seen.Add("go"));
        machine.AddState('b').OnEntryAction(() => seen.Add("+b"));
        Assert.Throws<ArgumentException>(() => machine.Finalize('c'));
        Assert.Throws<InvalidOperationException>(() => machine.CurrentState);

        machine.Finalize('a');
        // Trigger 0 leads from a back to a and still runs exit and entry. The first 1 runs exit,
        // the transition's own action and entry, and the second 1 finds no transition in b.
        foreach (var trigger in (int[])[0, 1, 1])
            machine.ExecuteTrigger(trigger);

        Assert.Equal(["+a", "-a", "+a", "-a", "go", "+b", "no 1 in b"], seen);
        Assert.Throws<InvalidOperationException>(() => machine.AddState('c'));
        machine.Dispose();
        machine.AddState('a');
        machine.Finalize('a');
        Assert.Equal('a', machine.CurrentState);
    }

    [Theory]
    [InlineData(ObjectPoolType.FixedSize, 3, 2)]
    [InlineData(ObjectPoolType.Dynamic, 2, 3)]
    [InlineData(ObjectPoolType.AutoExpand, 3, 3)]
    public void A_pool_of_two_gives_and_takes_by_its_kind_and_can_be_revived(ObjectPoolType type, int given, int taken)
    {
        var pool = new ObjectPoolService<object>(type);
        Assert.True(pool.Initialize(2));
        Assert.False(pool.Initialize(2));

        // Three requests meet a pool of two: FixedSize still gives a third object but takes only
        // two back, while Dynamic gives two and takes three.
        Assert.Equal(given, Enumerable.Range(0, 3).Count(_ => pool.GetObject() is not null));
        Assert.Equal(taken, Enumerable.Range(0, 3).Count(_ => pool.AddObject(new object())));

        pool.Destroy();
        Assert.Null(pool.GetObject());
        Assert.False(pool.AddObject(new object()));
        Assert.True(pool.Initialize(1));
        Assert.NotNull(pool.GetObject());
    }
}
