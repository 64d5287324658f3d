/*
 * Builds a miniature feature, a purse, to check the rules that models, controllers, commands and
 * signals follow. EarnCommand calls PurseController.Earn, which writes through IPurseSetters to
 * PurseModel; the model fires PurseChangedSignal, and the controller counts it in Changes.
 * PurseConfiguration ties these together, and the constructor installs it in a fresh container for
 * each test. The message bus is an actor that only records calls.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Tests.Core.Frame.Features;

public sealed class FeaturePatternTests : StageTest
{
    private readonly List<string> busCalls = [];
    private readonly Container container = new();

    public FeaturePatternTests()
    {
        // The bus and the coroutine service must be bound before CreateNonLazy builds the
        // controller, whose constructor subscribes to the bus.
        Actor.Bind<IQuorMessenger>(container, busCalls);
        container.Bind<ICoroutineService>().To<CoroutineService>();
        SceneLoadUtil.Initialize(container);
        new PurseConfiguration().Install(container);
        // Creates the controller although nobody has asked for it. Without this, the bus would see
        // no Subscribe and a second controller would be the first.
        container.CreateNonLazy();
    }

    public interface IPurse
    {
        int Coins { get; }
    }

    public interface IPurseSetters
    {
        void Add(int coins);
    }

    [Fact]
    public void A_command_reaches_the_model_which_only_its_controller_may_write()
    {
        container.Resolve<EarnCommand>().Execute(5);

        Assert.Equal(5, container.Resolve<IPurse>().Coins);
        // Reading is open to everyone, but the setters and the model class cannot be resolved from
        // outside.
        Assert.Throws<InjectionException>(() => container.Resolve<IPurseSetters>());
        Assert.Throws<InjectionException>(() => container.Resolve<PurseModel>());
    }

    [Fact]
    public void A_logout_empties_models_and_controllers_but_ends_no_subscription()
    {
        var controller = container.Resolve<PurseController>();
        container.Resolve<EarnCommand>().Execute(5);

        container.Resolve<LogoutSignal.Trigger>().Fire();
        // Before the logout there were 5 coins and 1 change; both must be back at 0.
        Assert.Equal((0, 0), (container.Resolve<IPurse>().Coins, controller.Changes));

        // Changes can only rise to 1 if the subscription made in the constructor outlived the
        // logout.
        container.Resolve<EarnCommand>().Execute(1);
        Assert.Equal(1, controller.Changes);
    }

    [Fact]
    public void A_controller_that_ends_leaves_the_bus_and_its_signals()
    {
        // Disposing the container ends its controllers, which must drop both the bus subscription
        // and the signal handler.
        container.Dispose();

        Assert.Equal(["Subscribe", "Unsubscribe"], busCalls.Select(call => call.Split('(')[0]));
        Assert.Equal(0, container.Resolve<PurseChangedSignal>().HandlerCount);
    }

    [Fact]
    public void A_second_controller_of_a_class_is_reported()
    {
        Assert.Empty(Tracker.Errors);

        // The constructor has already made the first controller, so this is the second.
        container.Create<PurseController>();

        Assert.Equal(["ControllerWithMultipleInstancesDetected"], Tracker.ErrorNames);
    }

    [Fact]
    public void Each_unsubscribe_ends_one_subscription_and_a_destroyed_view_has_none()
    {
        var (signal, view, heard) = (container.Resolve<PurseChangedSignal>(), container.AddComponent<View>(new Node()), 0);
        // Each use of Hear as an argument makes a new delegate that equals the others, so
        // Unsubscribe has to find its match by equality.
        void Hear() => heard++;
        view.Subscribe(signal, Hear);
        view.Subscribe(signal, Hear);
        view.Subscribe(signal, Hear);

        // Three subscriptions less one leave two, so the first Earn brings heard to 2. The second
        // comes after the node is destroyed and adds nothing.
        view.Unsubscribe(signal, Hear);
        container.Resolve<EarnCommand>().Execute(1);
        view.Node.DestroyNow();
        container.Resolve<EarnCommand>().Execute(1);

        Assert.Equal(2, heard);
    }

    private sealed class PurseChangedSignal : Signal<PurseChangedSignal>;

    private sealed class EarnCommand : Command<int>;

    private sealed class View : SceneObjectWithSignalSubscriber;

    private sealed class PurseModel(PurseChangedSignal.Trigger changed) : InvalidatableModel, IPurse, IPurseSetters
    {
        public int Coins { get; private set; }

        public void Add(int coins)
        {
            Coins += coins;
            // Fired after the sum is stored, so listeners already read the new number of coins.
            changed.Fire();
        }

        /// <summary>
        /// Fires no signal; otherwise a logout could raise the controller's Changes again after it
        /// was reset.
        /// </summary>
        public override void Invalidate() => Coins = 0;
    }

    private sealed class PurseController : QuorController
    {
        private readonly IPurseSetters purse;

        public PurseController(IPurseSetters purse, PurseChangedSignal changed)
        {
            this.purse = purse;
            Subscribe(changed, () => Changes++);
            // Gives the controller a bus subscription, which the test of its end looks for.
            Subscribe<ResponseStartupServiceGetData>(_ => Earn(1));
        }

        public int Changes { get; private set; }

        public void Earn(int coins) => purse.Add(coins);

        protected override void Invalidate() => Changes = 0;
    }

    private sealed class PurseConfiguration : QuorConfigurationMapping
    {
        protected override void BindSignals() => Signal<PurseChangedSignal>().FiredBy<PurseModel>();

        protected override void BindCommands() => Command<EarnCommand>().To((PurseController c) => c.Earn);

        /// <summary>
        /// Binds one model to both interfaces, and limits the writing one to PurseController.
        /// </summary>
        protected override void BindModels() =>
            Model<PurseModel>().As<IPurse>().As<IPurseSetters>(onlyFor: typeof(PurseController));

        protected override void BindControllers() => Controller<PurseController>();
    }
}
