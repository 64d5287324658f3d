using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Core.Frame.GameStates.Startup;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Tests.Core.Frame.Features;

public abstract class Part;

public abstract class PartOf<T> : Part, IPlainPart;

public sealed class PartThroughGenericBase : PartOf<PartOf<int>>;

public interface IPlainPart;

public abstract class ImpossiblePart;

public sealed class GenericPart<T> : ImpossiblePart;

public sealed class FoundPartsTests
{
    [Fact]
    public void Whatever_lies_between_a_part_and_its_kind_it_is_found()
    {
        Assert.Equal([typeof(PartThroughGenericBase)], FeatureParts.Find<Part>());
        Assert.Equal([typeof(PartThroughGenericBase)], FeatureParts.Find<IPlainPart>());
    }

    [Fact]
    public void A_part_that_nobody_can_make_is_an_error_that_says_so() =>
        Assert.Contains("GenericPart`1 is a ImpossiblePart, but generic", Assert.Throws<InvalidOperationException>(FeatureParts.Find<ImpossiblePart>).Message);

    [Fact]
    public void None_of_the_clients_parts_is_lost() => Assert.Multiple(
        Check<QuorConfigurationMapping>, Check<GameState>, Check<IStartupParser>, Check<IFirstRequest>, Check<IStaticDataHandler>,
        Check<AbstractDownloadHandler>, Check<IBackHandler>, Check<OwnCityRules>, Check<BuildingConditions>);

    private static void Check<T>() where T : class => Assert.Equal(
        typeof(T).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract).Select(type => type.Name).Order(StringComparer.Ordinal),
        FeatureParts.Find<T>().Select(type => type.Name).Order(StringComparer.Ordinal));
}
