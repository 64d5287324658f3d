using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Tests.Game;

public sealed class RuleEngineTests : CityTest
{
    private readonly List<string> calls = [];

    private IRuleCreator Create => Client.Get<IRuleCreator>();

    [Fact]
    public void An_exception_list_overrules_the_allowed_one_and_a_clone_grows_alone()
    {
        var condition = Create.Condition().InStates(CityEntityState.IDLE).ExceptStates(CityEntityState.UPGRADING)
            .InModes(CityActionState.DEFAULT).InModes(CityActionState.AUTO_COLLECT);
        var guarded = condition.Clone().WithGuard<ConnectedGuard>();

        Assert.True(condition.IsValid(CityEntityState.PRODUCING, CityActionState.DEFAULT, null));
        Assert.False(condition.IsValid(CityEntityState.UPGRADING, CityActionState.DEFAULT, null));
        Assert.False(condition.IsValid(CityEntityState.IDLE, CityActionState.HIDDEN, null));
        Assert.False(guarded.IsValid(CityEntityState.IDLE, CityActionState.DEFAULT, null));
        Assert.False(Create.Condition().InModes().IsValid(null, CityActionState.DEFAULT, null));
    }

    [Fact]
    public void Behaviours_live_as_long_as_their_rule_applies()
    {
        var controller = Control(
            Create.All(
                Note("always"),
                Create.Any(Note("moving").WithCondition(Create.Condition().InModes(CityActionState.MOVE_ENTITY)), Note("else"))),
            Create.All());

        Expect("+always +else", () => controller.UpdateEnterBehaviors(CityActionState.DEFAULT));
        Expect("", () => controller.UpdateEnterBehaviors(CityActionState.SELL_ENTITY));
        Expect("-else +moving", () => controller.UpdateEnterBehaviors(CityActionState.MOVE_ENTITY));
        Expect("-always -moving", controller.DisableBehaviours);
        controller.UpdateEnterBehaviors(CityActionState.DEFAULT);
        Assert.DoesNotContain("+else", calls);
        Expect("+always +else", controller.EnableBehaviors);
        Expect("-always -else", controller.Destroy);
    }

    [Fact]
    public void A_change_of_mode_during_a_tap_shows_once_the_tap_is_over()
    {
        CityEntityBehaviorController controller = null!;
        controller = Control(
            Note("shown"),
            Create.All(Note("first", () => controller.UpdateEnterBehaviors(CityActionState.DEFAULT)), Note("second")));

        Expect("+first +second +shown", controller.UpdateSelectBehavior);
        Expect("+first +second", controller.UpdateSelectBehavior);
    }

    private IRule Note(string name, Action? then = null) => Create.NewRule<Noting>(name, calls, then ?? (() => { }));

    private CityEntityBehaviorController Control(IRule enter, IRule click)
    {
        var view = new Node("view").Add<CityEntityView>();
        view.CityEntity = Build(Define("Smithy"));
        var controller = new CityEntityBehaviorController(view, Client.Container);
        controller.SetConfiguration(Client.Container.Create<Rules>(enter, click));
        return controller;
    }

    private void Expect(string expected, Action act)
    {
        calls.Clear();
        act();
        Assert.Equal(expected, string.Join(' ', calls));
    }

    private sealed class Rules(IRule enter, IRule click, IRuleCreator create) : BehaviorRuleConfiguration(create)
    {
        protected override void Configure()
        {
            OnEnter(enter);
            OnClick(click);
        }
    }

    private sealed class Noting(string name, List<string> calls, Action then) : IEnterStateBehavior, ISelectBehavior
    {
        public void Execute(CityEntityView view)
        {
            calls.Add("+" + name);
            then();
        }

        public void Destroy() => calls.Add("-" + name);
    }
}
