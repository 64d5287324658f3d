/*
 * Collects the components, controllers, start-up parsers and commands of the client's assembly and
 * fails with the names of the contracts that an idle client leaves unbound.
 */
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class WiringTests
{
    [Fact]
    public void Whatever_a_feature_asks_for_or_executes_is_bound()
    {
        using var client = TestClient.Idle();
        var all = typeof(FeatureParts).Assembly.GetTypes();
        Type[] found = [typeof(Component), typeof(QuorController), typeof(IStartupParser)];

        // Commands need their own check: one without a handler can still be resolved, and only
        // IsBound tells.
        var gaps = client.Container.FindGaps(all.Where(type => Array.Exists(found, type.IsAssignableTo)))
            .Concat(all.Where(type => type.IsAssignableTo(typeof(CommandBase))
                && !((CommandBase)client.Container.Resolve(type)).IsBound).Select(type => type.Name))
            .Distinct().Order().ToList();

        Assert.True(gaps.Count == 0, $"Bind these in the mappings of their features:\n{string.Join('\n', gaps)}");
    }
}
