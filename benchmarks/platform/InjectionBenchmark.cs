/*
 * Compares the container's injection of 1,000 components with direct calls of the same Initialize
 * method. Bind registers five services and resolves each once, so that ByHand can pass them
 * without asking the container.
 */
using System.Runtime.CompilerServices;
using Tessary.Platform.Injection;
using Tessary.Platform.Scenes;

namespace Tessary.Benchmarks.Platform;

internal sealed class InjectionBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        var container = new Container();
        var (a, b, c, d, e) =
            (Bind<int>(container), Bind<long>(container), Bind<byte>(container), Bind<char>(container), Bind<bool>(container));
        var targets = Enumerable.Range(0, 1000).Select(_ => new Target()).ToArray();

        report.Ratio(
            "injecting 1,000 components with five dependencies, against calls by hand", 26, Injected, ByHand, repeats: 20);

        void Injected()
        {
            foreach (var target in targets)
                container.Inject(target);
        }

        void ByHand()
        {
            foreach (var target in targets)
                target.Initialize(a, b, c, d, e);
        }
    }

    private static Service<T> Bind<T>(Container container)
    {
        container.Bind<Service<T>>().ToSelf();
        return container.Resolve<Service<T>>();
    }

    /// <summary>
    /// Has no members; the type argument only serves to make five distinct types to bind.
    /// </summary>
    private sealed class Service<T>;

    private sealed class Target : Component
    {
        /// <summary>
        /// Both ways overwrite this field, so the same targets can be used in every repeat.
        /// </summary>
        public (object, object, object, object, object) Services;

        /// <summary>
        /// Without NoInlining, the calls by hand could be inlined, which would make the baseline
        /// cheaper than real calls.
        /// </summary>
        [Inject]
        [MethodImpl(MethodImplOptions.NoInlining)]
        public void Initialize(Service<int> a, Service<long> b, Service<byte> c, Service<char> d, Service<bool> e) =>
            Services = (a, b, c, d, e);
    }
}
