/*
 * Checks that a pet's cool-down follows the time that the server sent.
 */
using Halvex.Tests;
using Tavrik.Model;

namespace Tavrik.Tests.App;

public class ServerClockTests : StaticStateTest
{
    [Fact]
    public void CoolDownEndsByTheServersClock()
    {
        var pet = new PlayerPetItem { CDEndTimeStamp = Device.Now.AddHours(1) };
        Assert.True(pet.IsInCD());

        // The server's time is now an hour past the pet's end.
        new ClientGameDataCache().SetServerTime(Device.Now.AddHours(2));
        Assert.False(pet.IsInCD());
    }
}
