/*
 * Checks the conversion of teams to colours and back, where the opacity is part of the match, and
 * the ink chosen on a team colour.
 */
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.CorranCustomer.UI.TeamColors;

namespace Vorbelkantis.Tests.UI;

public sealed class TeamColorTests
{
    [Fact]
    public void A_colour_tells_its_team_only_at_its_own_opacity()
    {
        Assert.Equal(new Color(27 / 255f, 123 / 255f, 176 / 255f), TeamTypeToColor(ColorTypeDto.Blue, 255));
        var purple = TeamTypeToColor(ColorTypeDto.Purple, kScoreboardColorAlpha);
        Assert.Equal(175 / 255f, purple.A);
        Assert.Equal(ColorTypeDto.Purple, TeamTypeToColor(purple, 175));
        // At another opacity purple matches no team, and Red is the answer.
        Assert.Equal(ColorTypeDto.Red, TeamTypeToColor(purple, 255));
        // An error of 5e-6 is far below one colour step of 1/255.
        Assert.Equal(ColorTypeDto.Purple, TeamTypeToColor(purple with { R = purple.R + 5e-6f }, 175));
        Assert.Equal((Theme.Background, Color.White), (InkOn(TeamTypeToColor(ColorTypeDto.Green, 175)), InkOn(purple)));
    }
}
