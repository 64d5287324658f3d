/*
 * Small type hierarchies and the tests that search them with FeatureParts.Find, which returns the
 * concrete types of a kind or throws if one of them cannot be made.
 */
namespace Tessary.Client.Tests.Core.Frame.Features;

public abstract class Part;

public abstract class PartOf<T> : Part, IPlainPart;

/// <summary>
/// Reaches Part and IPlainPart only through a closed generic base, the case a simple look at direct
/// bases would miss.
/// </summary>
public sealed class PartThroughGenericBase : PartOf<PartOf<int>>;

public interface IPlainPart;

/// <summary>
/// A kind of its own, so that its faulty part does not spoil the search for Part.
/// </summary>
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
        Assert.Contains(
            "GenericPart`1 is a ImpossiblePart, but generic",
            Assert.Throws<InvalidOperationException>(FeatureParts.Find<ImpossiblePart>).Message);
}
