/*
 * Compares the requests that the client's compiled code creates with those that the test world can
 * answer. Made reads the names from the metadata of the client's assembly, without running any of
 * its code, and the test fails for a catalogued request that is created there but has neither a
 * dispatcher method nor an entry in Reports.
 */
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using Tessary.Api;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class ServedRequestTests
{
    [Fact]
    public void The_world_serves_every_request_that_the_client_makes()
    {
        var made = Made();

        // Guards the next check, which an empty set of names would pass without proving anything.
        Assert.Contains("RequestStartupServiceGetData", made);
        Assert.DoesNotContain(
            ServiceCatalogue.RequestTypes.Where(
                type => !Dispatcher.Methods.ContainsKey(type) && !Reports.Requests.Contains(type)),
            type => made.Contains(type.Name));
    }

    /// <summary>The classes from other assemblies whose constructors the client's code calls.</summary>
    private static HashSet<string> Made()
    {
        using var file = new PEReader(File.OpenRead(typeof(QuorController).Assembly.Location));
        var client = file.GetMetadataReader();
        // A constructor call into another assembly leaves a member reference named ".ctor" whose
        // parent is a type reference. Constructors of generic types have another kind of parent
        // and are skipped. The set is complete before the reader closes the file.
        return
        [
            .. from handle in client.MemberReferences
               let member = client.GetMemberReference(handle)
               where client.StringComparer.Equals(member.Name, ".ctor") && member.Parent.Kind == HandleKind.TypeReference
               select client.GetString(client.GetTypeReference((TypeReferenceHandle)member.Parent).Name),
        ];
    }
}
