using Tessary.Client.Core.Frame.Builds;
using Tessary.Client.Core.Frame.Features;

namespace Tessary.Client.Core.Phones.Apple;

public sealed class IdentifierForVendorsConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        if (BuildDefines.IsIOS)
            Controller<IdentifierForVendorsController>();
    }
}
