namespace Tessary.World.Tests;

public sealed class DoorTests
{
    [Fact]
    public void A_folder_keeps_its_port_and_takes_another_while_that_is_in_use()
    {
        using var first = new WorldDoor("a world of its own");
        var address = first.Address;
        using (var meanwhile = new WorldDoor("a world of its own"))
            Assert.NotEqual(address, meanwhile.Address);
        first.Dispose();

        using var next = new WorldDoor("a world of its own");
        Assert.Equal(address, next.Address);
    }
}
