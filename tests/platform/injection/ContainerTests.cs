using Tessary.Platform.Injection;
using Tessary.Platform.Signals;
using Tessary.Platform.Tests.Scenes;

namespace Tessary.Platform.Tests.Injection;

public sealed class ContainerTests : IDisposable
{
    private readonly HeadlessHost host = new(new MemorySource()
        .With("templates/Service.xml", """<Template><Blank><Probe name="inner" /></Blank></Template>""")
        .With("scenes/Main.xml", """<Scene><InjectionContext with="TracingInstaller" /><Probe name="other" /></Scene>"""));

    private readonly Container container = new();

    private interface IWriter;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_write_side_reaches_only_its_receivers_and_their_subclasses()
    {
        container.Bind<Model>().ToSelf();
        container.Bind<IWriter>().To<Model>().OnlyFor<Owner>();

        Assert.Same(container.Resolve<Model>(), container.Create<Heir>().Writer);
        Assert.Contains(nameof(Stranger), Assert.Throws<InjectionException>(() => container.Create<Stranger>()).Message);
    }

    [Fact]
    public void A_binding_for_the_receiver_beats_a_later_general_one_and_ids_keep_instances_apart()
    {
        container.Bind<IWriter>().To<Model>("elf").OnlyFor<Owner>();
        container.Bind<IWriter>().ToFresh<Model>();
        container.Bind<Model>().To<Model>("elf").WithId("elf");
        container.Bind<Model>().To<Model>("human").WithId("human");

        Assert.Same(container.Resolve<Model>("elf"), container.Create<Owner>().Writer);
        Assert.NotSame(container.Resolve<Model>("elf"), container.Resolve<Model>("human"));
        Assert.NotSame(container.Create<Stranger>().Writer, container.Create<Stranger>().Writer);
    }

    [Fact]
    public void Members_are_injected_base_first_whether_reflected_or_compiled_and_follow_a_rebinding()
    {
        for (var i = 0; i < 20; i++)
        {
            var model = new Model();
            container.Bind<Model>().ToInstance(model);
            var target = new Derived();

            container.Inject(target);

            Assert.Equal(["base with field", "derived 7 without stranger"], target.Calls);
            Assert.Same(model, target.Model);
        }
    }

    [Fact]
    public void A_circle_of_constructors_is_named_and_a_lazy_link_breaks_it()
    {
        container.Bind<Hen>().ToSelf();
        container.Bind<Egg>().ToSelf();
        container.Bind<Patient>().ToSelf();

        Assert.Contains("Hen → Egg → Hen", Assert.Throws<InjectionException>(() => container.Resolve<Hen>()).Message);
        Assert.Same(container.Resolve<Patient>(), container.Resolve<Patient>().Self.Value);
    }

    [Fact]
    public void An_instance_whose_injection_failed_is_not_handed_out_half_made()
    {
        container.Bind<Nurse>().ToSelf();
        Assert.Throws<InjectionException>(() => container.Resolve<Nurse>());
        Assert.Throws<InjectionException>(() => container.Resolve<Nurse>());

        container.Bind<Patient>().ToSelf();
        Assert.NotNull(container.Resolve<Nurse>().Patient);
    }

    [Fact]
    public void A_command_makes_its_controller_at_the_first_execution_and_only_that_may_fire_its_signal()
    {
        container.BindSignal<CountedSignal>().FiredBy<Counter>();
        container.BindCommand<CountCommand>().To((Counter c) => c.Count);
        var heard = new List<int>();
        container.Resolve<CountedSignal>().Listen(heard.Add);

        container.Resolve<CountCommand>().Execute(2);
        container.Resolve<CountCommand>().Execute(3);

        Assert.Equal([2, 5], heard);
        Assert.Throws<InjectionException>(() => container.Create<Forger>());
    }

    [Fact]
    public void A_delivery_survives_handlers_that_throw_come_and_go()
    {
        var signal = container.Resolve<CountedSignal>();
        var trace = new Trace();
        Action<int> twice = _ => trace.Add("twice"), removed = _ => trace.Add("removed"), added = _ => trace.Add("added");
        signal.Listen(_ =>
        {
            signal.Unlisten(removed);
            signal.Listen(added);
            throw new FormatException();
        });
        Array.ForEach([twice, removed, twice], signal.Listen);

        container.Resolve<CountedSignal.Trigger>().Fire(1);

        Assert.Equal("twice twice", trace.Take());
        Assert.Single(host.Log.Errors);
    }

    [Fact]
    public void What_nobody_bound_is_an_error_unless_it_has_an_understudy()
    {
        Assert.Throws<InjectionException>(container.Resolve<ForgottenCommand>().Execute);
        Assert.Contains(
            $"{nameof(IWriter)} for {nameof(Owner)}", Assert.Throws<InjectionException>(() => container.Create<Owner>()).Message);

        container.MakeStandIn = _ => new Model();
        container.Resolve<ForgottenCommand>().Execute();
        Assert.Same(container.Create<Owner>().Writer, container.Create<Owner>().Writer);
    }

    [Fact]
    public void Components_that_the_container_makes_are_injected_once_and_survive_single_loads()
    {
        var template = host.Stage.Assets.Load<Template>("Service")!;
        container.Bind<Blank>().ToTemplate(template);
        container.Bind<Probe>().ToTemplate(template);
        container.Bind<Component>().To<Probe>();
        var (inner, alone) = (container.Resolve<Probe>(), container.Resolve<Component>());
        container.InjectTree(inner.Node);

        host.Stage.Scenes.Load("Nowhere");
        host.RunFrames();

        Assert.True(inner.IsAlive() && alone.IsAlive());
        Assert.Equal(["inner.inject", "Probe.inject"], host.Stage.Get<Trace>().Where(entry => entry.EndsWith("inject")));
    }

    [Fact]
    public void A_context_installs_creates_injects_initializes_ticks_and_disposes_in_that_order()
    {
        host.Stage.Scenes.Load("Main");
        host.RunFrames();
        host.Stage.Dispose();

        Assert.Equal(
            "install create other.inject other.wake other.enable initialize other.start tick other.update other.late "
            + "other.quit other.disable other.destroy dispose",
            host.Stage.Get<Trace>().Take());
    }

    private sealed class Model : IWriter;

    private class Owner(IWriter writer)
    {
        public IWriter Writer => writer;
    }

    private sealed class Heir(IWriter writer) : Owner(writer);

    private sealed record Stranger(IWriter Writer);

    private sealed record Hen(Egg Egg);

    private sealed record Egg(Hen Hen);

    private sealed record Patient(Lazy<Patient> Self);

    private sealed record Forger(CountedSignal.Trigger Trigger);

    private sealed class CountedSignal : Signal<CountedSignal, int>;

    private sealed class CountCommand : Command<int>;

    private sealed class ForgottenCommand : Command;

    private sealed class Counter(CountedSignal.Trigger counted)
    {
        private int sum;

        public void Count(int amount) => counted.Fire(sum += amount);
    }

    private class Base
    {
        [Inject] private readonly Model? model;

        public List<string> Calls { get; } = [];

        public Model? Model => model;

        [Inject]
        private void Initialize() => Calls.Add(model is null ? "base" : "base with field");
    }

    private sealed class Derived : Base
    {
        [Inject]
        private void Initialize(int number = 7, Stranger? stranger = null) =>
            Calls.Add($"derived {number} {(stranger is null ? "without" : "with")} stranger");
    }

    private sealed class TracingInstaller : Component, IInstaller
    {
        public void InstallBindings(Container container)
        {
            Stage.Get<Trace>().Add("install");
            container.Bind<IInitializable>().To<Service>().NonLazy();
            container.Bind<ITickable>().To<Service>();
        }
    }

    private sealed class Service : IInitializable, ITickable, IDisposable
    {
        private readonly Trace trace = Stage.Current.Get<Trace>();

        public Service() => trace.Add("create");

        public void Initialize() => trace.Add("initialize");

        public void Tick() => trace.Add("tick");

        public void Dispose() => trace.Add("dispose");
    }

    private sealed class Nurse
    {
        [field: Inject]
        public Patient? Patient { get; }
    }
}
