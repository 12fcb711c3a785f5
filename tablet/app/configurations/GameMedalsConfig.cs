/*
 * Holds a table from medal number to name, picture and description, and the number of one special
 * medal, as a configuration with a JSON policy.
 */
using System.Collections.Generic;
using Trevano.Core;
using Trevano.Data;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer;

/// <summary>How the application shows the medals that the arena gives by number.</summary>
public sealed class GameMedalsConfig() : Config<GameMedalsConfig, JSonSerializationPolicy>(FILE_NAME)
{
    public const string FILE_NAME = "game-medals-config";

    /// <summary>
    /// Starts empty and not null; a reader must expect numbers without an entry.
    /// </summary>
    public Dictionary<int, GameMedalSpecification> MedalTypeIdToSpecification { get; set; } = [];
    /// <summary>The medal of the most valuable player.</summary>
    public int MVPMedalTypeId { get; set; }
}

public sealed class GameMedalSpecification : DomainObject
{
    /// <summary>
    /// The other constructor would otherwise remove this one. A medal made this way has empty texts
    /// and is not shown.
    /// </summary>
    public GameMedalSpecification() { }

    public GameMedalSpecification(string name, string imageName, bool isShowedInCorran, string description) =>
        (Name, ImageName, IsShowedInCorran, Description) = (name, imageName, isShowedInCorran, description);

    public string Name { get; set; } = "";
    public string ImageName { get; set; } = "";
    public bool IsShowedInCorran { get; set; }
    public string Description { get; set; } = "";
}
