using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>What the rows of a long list show.</summary>
public class BaseParamsWithData<TModel>
{
    /// <summary>There before the list holds any rows.</summary>
    public List<TModel>? Data { get; set; }
}
